import { diContainer } from '../core/di/container';
import { ServiceKeys } from '../core/di/serviceKeys';

export const FlipGameNavigationHelper = {
  FLIP_GAME_SCREEN: 'TrumkeloScreen',
  navigateToFlipGame(): void {
    diContainer.get(ServiceKeys.NavigationService).navigate(FlipGameNavigationHelper.FLIP_GAME_SCREEN);
  },
} as const;
