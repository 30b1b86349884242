import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
import { Platform } from 'react-native';
import { NavigationHelper } from './helpers/navigationHelper';

/**
 * For screens that open over a long list. Browsers hide the screen below, and a hidden list measures itself anew and
 * loses its place. The list's screen calls `useInertWhileCovered`, since it can be reached by keyboard otherwise.
 */
export const keepPlaceBelow: StackNavigationOptions = { detachPreviousScreen: false };

const transition =
  Platform.OS === 'ios' ? TransitionPresets.SlideFromRightIOS : TransitionPresets.FadeFromRightAndroid;

/**
 * For those of them that also change what the list holds, and for those that open over another one of them. Beside iOS
 * a covered screen is usually drawn larger, and the list would measure its new cards like that; and it fades out, so
 * that what lies below it would shine through.
 */
export const keepPlaceAndSizeBelow: StackNavigationOptions = { ...keepPlaceBelow, ...transition };

/** For a screen that a sheet leads to: it is there at once, and the sheet slides away from over it. */
export const openBelowSheet: StackNavigationOptions = {
  ...keepPlaceAndSizeBelow,
  transitionSpec: {
    open: { animation: 'timing', config: { duration: 0 } },
    close: transition.transitionSpec.close,
  },
};

/** For a screen that opens over the list of the route, and over others that need not stay. */
export const keepPlaceOf = (listRoute: string): StackNavigationOptions =>
  NavigationHelper.isRoutePresent(listRoute) ? keepPlaceBelow : {};
