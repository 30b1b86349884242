import { diContainer } from '../core/di/container';
import { ServiceKeys } from '../core/di/serviceKeys';

const navigation = () => diContainer.get(ServiceKeys.NavigationService);

/** Opens the screens of the app's own developers. */
export class DevScreenNavigationHelper {
  static readonly DEV_SCREEN_NAME = 'DevScreen';
  static readonly LOGGING_SCREEN_NAME = 'LoggingData';
  static readonly LOGGING_SCREEN_EXPANDED_NAME = 'LoggingDataExpanded';
  static readonly LOGGING_SCREEN_FILTERS_NAME = 'LoggingDataFilters';

  static navigateToDevScreen(): void {
    navigation().navigate(DevScreenNavigationHelper.DEV_SCREEN_NAME);
  }

  static navigateToLoggingScreen(): void {
    navigation().navigate(DevScreenNavigationHelper.LOGGING_SCREEN_NAME);
  }

  static navigateToLoggingExpandedScreen(text: string): void {
    navigation().navigate(DevScreenNavigationHelper.LOGGING_SCREEN_EXPANDED_NAME, { text });
  }

  static navigateToLoggingFiltersScreen(): void {
    navigation().navigate(DevScreenNavigationHelper.LOGGING_SCREEN_FILTERS_NAME);
  }
}
