import type { DailyDeal, DailyDealsServiceResponseCode } from '../../features/deals/dailyDeal';
import type { SearchLocation } from '../../features/search/model/searchRecords';
import type { LengthOfStay } from '../../features/search/model/searchVocabulary';
import { Resource } from '../resource';
import { createPersistedStore } from './createStore';
import { keptPlace } from './keptSearch';

export type DailyDealsState = {
  dailyDeals: Resource<DailyDeal[]>;
  lengthOfStay?: LengthOfStay;
  origin?: SearchLocation;
  /** The built-in fallback deals are shown. */
  areStaticResults?: boolean;
  appSearchId?: string;
  responseCode?: DailyDealsServiceResponseCode;
};

export const initialState: DailyDealsState = {
  dailyDeals: new Resource(),
  lengthOfStay: undefined,
  origin: undefined,
  areStaticResults: undefined,
  appSearchId: undefined,
  responseCode: undefined,
};

export const dailyDealsStore = createPersistedStore(initialState, {
  name: 'daily-deals-store',
  fields: ['origin'],
  forms: { origin: keptPlace },
});
