import { createStackNavigator } from '@react-navigation/stack';
import type { RootParamList } from './rootParamList';

/** The one stack that holds every screen above the tabs. */
export const RootStack = createStackNavigator<RootParamList>();

/** Every feature's group of routes is a function of this form. */
export type RootStackNavigator = typeof RootStack;
