import { atomicAction } from '../../core/di/atomicAction';
import { withDependencies } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import type { dpStore } from '../../core/stores/dpStore';
import { DpFunnelNavigationHelper } from '../../navigation/helpers/dpFunnelNavigationHelper';
import { NavigationHelper } from '../../navigation/helpers/navigationHelper';
import type { setMainSearchPreferences } from '../search/actions/searchPreferencesActions';
import type { DpSearchPreferences } from '../search/model/searchRecords';
import { SearchProductType } from '../search/model/searchVocabulary';
import { setOpenDpSearchPreferences } from '../search/results/setOpenDpSearchPreferences';
import type { SetDpSearchPreferences } from './setDpMapSearchPreferences';

/** A changed search of the package results: open results below them follow it, and so does the search form. */
export const _onRegularDpSetSearchPreferences = function onRegularDpSetSearchPreferences(
  store: Pick<typeof dpStore, 'setState'>,
  storeMainPreferences: typeof setMainSearchPreferences,
  searchPreferences: DpSearchPreferences,
): void {
  store.setState({ searchPreferences });
  if (NavigationHelper.isRoutePresent(DpFunnelNavigationHelper.DP_OPEN_RESULTS_SCREEN_NAVIGATION_NAME)) {
    setOpenDpSearchPreferences(searchPreferences, true);
  }
  storeMainPreferences(searchPreferences, SearchProductType.dp);
};

export const onRegularDpSetSearchPreferences: SetDpSearchPreferences = withDependencies(
  atomicAction(_onRegularDpSetSearchPreferences),
  ServiceKeys.DpStore,
  ServiceKeys.SetMainSearchPreferences,
);
