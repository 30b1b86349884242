import { isRecord } from '../../../core/isRecord';
import type { NetworkingClientCancelToken } from '../../../core/networking/client/networkingClientOptions';
import { createPersistedStore } from '../../../core/stores/createStore';
import { keptFields, keptIf, keptList, keptWith } from '../../../core/stores/keptForm';
import type { Tour } from './tour';

type TourPlannerState = {
  /** The newest first. They belong to the device: signing out leaves them alone. */
  tours: Tour[];
  /** Of the latest request for a tour. */
  networkingClientCancelToken?: NetworkingClientCancelToken;
};

export const initialState: TourPlannerState = { tours: [], networkingClientCancelToken: undefined };

const day = keptWith(['activities'], keptFields({ activities: keptList(keptIf(isRecord)) }));
const tour = keptWith(
  ['id', 'city', 'categories', 'days'],
  keptFields({ city: keptIf(isRecord), categories: keptIf(Array.isArray), days: keptList(day) }),
);

export const tourPlannerStore = createPersistedStore(initialState, {
  name: 'tour-store',
  fields: ['tours'],
  forms: { tours: keptList(tour) },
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
