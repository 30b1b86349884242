import type { FlightOffer, SearchOptions, TripCities } from '../../features/flights/flightRecords';
import type { FlightSearchPreferences } from '../../features/search/model/searchRecords';
import { Resource } from '../resource';
import { createStore } from './createStore';

export type FlightState = {
  searchPreferences?: FlightSearchPreferences;
  searchOptions?: SearchOptions;
  searchResource: Resource<FlightOffer[]>;
  tripCities?: TripCities;
  searchUrl: string;
  /** The back end's id of the search, and the app's own one. */
  searchId?: string;
  appSearchId?: string;
  /** Id of a search that was begun on the web site. */
  web2appSearchId?: string;
  clickId?: string;
  /** The last failure of a search, for developers. */
  debugErrorCode?: unknown;
  debugRunningServiceName?: 'SearchAPI' | 'AvailabilityAPI';
};

export const initialState: FlightState = {
  searchPreferences: undefined,
  searchOptions: undefined,
  searchResource: new Resource(),
  tripCities: undefined,
  searchUrl: '',
  searchId: undefined,
  appSearchId: undefined,
  web2appSearchId: undefined,
  debugErrorCode: undefined,
  debugRunningServiceName: undefined,
};

export const flightStore = createStore(initialState);
