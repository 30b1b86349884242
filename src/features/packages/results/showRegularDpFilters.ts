import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { DpFunnelNavigationHelper } from '../../../navigation/helpers/dpFunnelNavigationHelper';
import type { SetInitialDpFiltersState } from '../search/dpStateSetters';

/** Opens the filters of the results with what the list holds. */
export const showRegularDpFilters: SetInitialDpFiltersState = withDependencies(
  atomicAction(function showRegularDpFilters(
    setInitialState: SetInitialDpFiltersState,
    ...state: Parameters<SetInitialDpFiltersState>
  ): void {
    setInitialState(...state);
    DpFunnelNavigationHelper.navigateToRegularDpFiltersScreen();
  }),
  ServiceKeys.SetInitialDpFiltersState,
);
