import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { flightStore } from '../../../core/stores/flightStore';
import type { setMainSearchPreferences } from '../../search/actions/searchPreferencesActions';
import type { FlightSearchPreferences } from '../../search/model/searchRecords';
import { SearchProductType } from '../../search/model/searchVocabulary';

/** The results screen starts a search when these preferences change; the search form shows them too. */
export const _setFlightSearchPreferences = function setFlightSearchPreferences(
  store: Pick<typeof flightStore, 'setState'>,
  storeMainPreferences: typeof setMainSearchPreferences,
  searchPreferences: FlightSearchPreferences,
): void {
  store.setState({ searchPreferences });
  storeMainPreferences(searchPreferences, SearchProductType.flight);
};

export type SetFlightSearchPreferences = (searchPreferences: FlightSearchPreferences) => void;

export const setFlightSearchPreferences: SetFlightSearchPreferences = withDependencies(
  atomicAction(_setFlightSearchPreferences),
  ServiceKeys.FlightStore,
  ServiceKeys.SetMainSearchPreferences,
);
