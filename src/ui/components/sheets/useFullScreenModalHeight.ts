import { initialWindowMetrics, useSafeAreaInsets } from 'react-native-safe-area-context';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { LocalDeviceUtility } from '../../../core/services/device/localDeviceUtility';

const ANDROID_STATUS_BAR_HEIGHT = 48;

export const _useFullScreenModalHeight = function useFullScreenModalHeight(
  deviceUtility: Pick<LocalDeviceUtility, 'getWindowHeight' | 'isAndroid'>,
): number {
  const insets = useSafeAreaInsets();
  if (!deviceUtility.isAndroid()) {
    return deviceUtility.getWindowHeight() - insets.top;
  }
  const initialHeight = initialWindowMetrics?.frame.height;
  // The app draws under the status bar, which the frame therefore includes.
  return initialHeight
    ? initialHeight - insets.top
    : deviceUtility.getWindowHeight() - (insets.top || ANDROID_STATUS_BAR_HEIGHT);
};

/** The height of a sheet that covers the screen below the status bar. */
export const useFullScreenModalHeight = withDependencies(
  _useFullScreenModalHeight,
  ServiceKeys.LocalDeviceUtility,
);
