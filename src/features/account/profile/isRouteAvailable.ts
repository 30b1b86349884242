import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { RouteName } from '../../../navigation/rootParamList';

/** A row whose screen isn't part of the app yet stays hidden. */
export function isRouteAvailable(routeName: RouteName): boolean {
  const state = diContainer.get(ServiceKeys.NavigationService).getState();
  return state?.routeNames.includes(routeName) ?? false;
}
