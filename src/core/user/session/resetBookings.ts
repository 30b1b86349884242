import { atomicAction } from '../../di/atomicAction';
import { withDependencies } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import { type bookingsStore, initialState } from '../../stores/bookingsStore';

export const _resetBookings = async function resetBookings(
  store: Pick<typeof bookingsStore, 'setState'>,
  widgetBookings: { clear(): Promise<unknown> },
) {
  store.setState(initialState);
  await widgetBookings.clear();
};

export const resetBookings = withDependencies(
  atomicAction(_resetBookings),
  ServiceKeys.BookingStore,
  ServiceKeys.WidgetBookingsRepository,
);
