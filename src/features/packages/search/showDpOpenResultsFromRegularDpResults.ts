import { atomicAction } from '../../../core/di/atomicAction';
import { DpFunnelNavigationHelper } from '../../../navigation/helpers/dpFunnelNavigationHelper';
import { NavigationHelper } from '../../../navigation/helpers/navigationHelper';
import type { DpSearchPreferences } from '../../search/model/searchRecords';
import { setOpenDpSearchPreferences } from '../../search/results/setOpenDpSearchPreferences';

/** The traveller changed to a destination that is searched for places first: a country or a theme. */
export const showDpOpenResultsFromRegularDpResults = atomicAction(
  function showDpOpenResultsFromRegularDpResults(searchPreferences: DpSearchPreferences): void {
    setOpenDpSearchPreferences(searchPreferences);
    // Going back to a screen closes those above it, so that the new results replace them all.
    if (NavigationHelper.isRoutePresent(DpFunnelNavigationHelper.DP_OPEN_RESULTS_SCREEN_NAVIGATION_NAME)) {
      DpFunnelNavigationHelper.navigateToDpOpenResultsScreen();
    } else if (NavigationHelper.isRoutePresent(DpFunnelNavigationHelper.DP_MAP_SCREEN_NAVIGATION_NAME)) {
      DpFunnelNavigationHelper.navigateToDpResultsScreen();
    }
    DpFunnelNavigationHelper.replaceDpOpenResultsScreen();
  },
);
