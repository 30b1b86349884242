import { StatusBar } from 'react-native';
import { withDependencies } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import type { LocalDeviceUtility } from '../../core/services/device/localDeviceUtility';
import { Color } from '../tokens/color';

/** The colour of the phone's own signs above the app. */
export const BasicStatusBarStyle = { light: 'light-content', dark: 'dark-content' } as const;
export type BasicStatusBarStyle = (typeof BasicStatusBarStyle)[keyof typeof BasicStatusBarStyle];

export function _setStatusBarStyle(
  device: Pick<LocalDeviceUtility, 'isAndroid'>,
  style: BasicStatusBarStyle,
): void {
  StatusBar.setBarStyle(style, true);
  if (device.isAndroid()) {
    StatusBar.setBackgroundColor(Color.transparent);
    StatusBar.setTranslucent(true);
  }
}

export const setStatusBarStyle = withDependencies(_setStatusBarStyle, ServiceKeys.LocalDeviceUtility);
