import type { StackNavigationOptions } from '@react-navigation/stack';
import { Platform } from 'react-native';
import { NavigationHelper } from './helpers/navigationHelper';

/**
 * For screens that open over a long list. Browsers hide the screen below, and a hidden list measures itself anew and
 * loses its place. The list's screen calls `useInertWhileCovered`, since it can be reached by keyboard otherwise.
 */
export const keepPlaceBelow: StackNavigationOptions = { detachPreviousScreen: false };

/**
 * For those of them that also change what the list holds. Beside iOS a covered screen is usually drawn larger, and the
 * list would measure its new cards like that.
 */
export const keepPlaceAndSizeBelow: StackNavigationOptions = {
  ...keepPlaceBelow,
  animation: Platform.select({ ios: 'default', default: 'fade_from_right' }),
};

/** For a screen that opens over the list of the route, and over others that need not stay. */
export const keepPlaceOf = (listRoute: string): StackNavigationOptions =>
  NavigationHelper.isRoutePresent(listRoute) ? keepPlaceBelow : {};
