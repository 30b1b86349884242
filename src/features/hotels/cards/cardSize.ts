import { localDeviceUtility } from '../../../core/services/device/localDeviceUtility';

export const PHOTO_HEIGHT = 184;

/** A card is as wide as the window between its margins. */
export const getCardWidth = (): number =>
  localDeviceUtility.getWindowWidth() - 2 * localDeviceUtility.getHorizontalMarginValueBasedOnScreenSize();
