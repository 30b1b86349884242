import { keepChosenMonths } from '../../../core/stores/chosenMonths';
import { createStore } from '../../../core/stores/createStore';
import { type HotelResultsState, initialState as resultsState } from '../../../core/stores/hotelStore';
import type { Coordinates, MapBounds } from '../../../core/stores/searchDefaults';

export type HotelMapState = HotelResultsState & {
  /** Where the map opens. */
  cityCenterCoordinates?: Coordinates;
  mapBounds?: MapBounds;
};

export const initialState: HotelMapState = {
  ...resultsState,
  cityCenterCoordinates: undefined,
  mapBounds: undefined,
};

/** The hotels of the map: filled when it opens, then searched on its own. */
export const hotelMapStore = keepChosenMonths(createStore(initialState), 'searchPreferences');
