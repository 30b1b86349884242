import { keepChosenMonths } from '../../core/stores/chosenMonths';
import { createStore } from '../../core/stores/createStore';
import { type DpResultsState, initialState as resultsState } from '../../core/stores/dpInitialState';
import type { Coordinates, MapBounds } from '../../core/stores/searchDefaults';
import type { DpSearchPreferences } from '../search/model/searchRecords';

export type DpMapState = Omit<DpResultsState, 'searchPreferences'> & {
  searchPreferences?: DpSearchPreferences;
  /** Where the map opens. */
  cityCenterCoordinates?: Coordinates;
  mapBounds?: MapBounds;
};

export const initialState: DpMapState = {
  ...resultsState,
  searchPreferences: undefined,
  cityCenterCoordinates: undefined,
  mapBounds: undefined,
};

export const dpMapStore = keepChosenMonths(createStore(initialState), 'searchPreferences');
