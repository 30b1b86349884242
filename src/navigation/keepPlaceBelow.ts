import type { StackNavigationOptions } from '@react-navigation/stack';

/**
 * For screens that open over a long list. Browsers hide the screen below, and a hidden list measures itself anew and
 * loses its place. The list's screen calls `useInertWhileCovered`, since it can be reached by keyboard otherwise.
 */
export const keepPlaceBelow: StackNavigationOptions = { detachPreviousScreen: false };
