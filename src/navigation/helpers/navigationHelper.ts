import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';

export class NavigationHelper {
  /** Looks among the screens of the root stack only, not inside them. */
  static isRoutePresent(routeName: string): boolean {
    const state = diContainer.get(ServiceKeys.NavigationService).getState();
    return state?.routes.some(({ name }) => name === routeName) ?? false;
  }
}
