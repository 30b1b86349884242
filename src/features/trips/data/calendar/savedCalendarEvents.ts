import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import { isRecord } from '../../../../core/isRecord';
import type { KeyValueStorage } from '../../../../core/networking/storage/keyValueStorage';
import { StorageKeys } from '../../../../core/networking/storage/storageKeys';
import { createOperationQueue } from '../../../../platform/operationQueue';

const { savedEvents: KEY } = StorageKeys.savedCalendarEventsKeys;

export type BookingAlreadyHasEvents = (orderId: number) => Promise<boolean>;
export type AddBookingCalendarEvents = (orderId: number, eventIds: string[]) => Promise<void>;

type Storage = Pick<KeyValueStorage, 'getItem' | 'setItem'>;

/** The ids of the saved events by order. */
async function readSavedEvents(storage: Storage): Promise<Record<string, unknown>> {
  const text = await storage.getItem(KEY);
  const saved: unknown = text ? JSON.parse(text) : {};
  return isRecord(saved) ? saved : {};
}

/** Two bookings that are added at once don't lose each other's entry. */
const inOrder = createOperationQueue();

export const _bookingAlreadyHasEvents = async (storage: Storage, orderId: number): Promise<boolean> =>
  Boolean((await readSavedEvents(storage))[orderId]);

/** Also true when the traveller has removed them from the calendar since. */
export const bookingAlreadyHasEvents: BookingAlreadyHasEvents = withDependencies(
  _bookingAlreadyHasEvents,
  ServiceKeys.KeyValueStorage,
);

export const _addBookingCalendarEvents = (
  storage: Storage,
  orderId: number,
  eventIds: string[],
): Promise<void> =>
  inOrder(async () => {
    const saved = { ...(await readSavedEvents(storage)), [orderId]: eventIds };
    if (!(await storage.setItem(KEY, JSON.stringify(saved)))) {
      throw new Error('The calendar events could not be remembered');
    }
  });

export const addBookingCalendarEvents: AddBookingCalendarEvents = withDependencies(
  _addBookingCalendarEvents,
  ServiceKeys.KeyValueStorage,
);
