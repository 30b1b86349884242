import { isRecord } from '../../../core/isRecord';
import type { NetworkingClientCancelToken } from '../../../core/networking/client/networkingClientOptions';
import { createPersistedStore } from '../../../core/stores/createStore';
import type { Tour } from './tour';

type TourPlannerState = {
  /** The newest first. They belong to the device: signing out leaves them alone. */
  tours: Tour[];
  /** Of the latest request for a tour. */
  networkingClientCancelToken?: NetworkingClientCancelToken;
};

export const initialState: TourPlannerState = { tours: [], networkingClientCancelToken: undefined };

const isTour = (stored: unknown) =>
  isRecord(stored) && isRecord(stored.city) && Array.isArray(stored.categories) && Array.isArray(stored.days);

export const tourPlannerStore = createPersistedStore(initialState, {
  name: 'tour-store',
  fields: ['tours'],
  checks: { tours: (stored) => Array.isArray(stored) && stored.every(isTour) },
});

type Store = Pick<typeof tourPlannerStore, 'getState' | 'setState'>;

export function saveTour(tour: Tour, store: Store = tourPlannerStore): void {
  store.setState({ tours: [tour, ...store.getState().tours] });
}

export function deleteTour(tourId: string, store: Store = tourPlannerStore): void {
  store.setState({ tours: store.getState().tours.filter(({ id }) => id !== tourId) });
}

export function saveNetworkingClientCancelToken(
  networkingClientCancelToken: NetworkingClientCancelToken,
  store: Store = tourPlannerStore,
): void {
  store.setState({ networkingClientCancelToken });
}
