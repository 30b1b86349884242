import { localDeviceUtility } from '../../../core/services/device/localDeviceUtility';

export const PHOTO_HEIGHT = 184;
/** Of most cards: with two benefits, the price, its total and a line on taxes. */
export const USUAL_CARD_HEIGHT = 452;

/** A card is as wide as the window between its margins. */
export const getCardWidth = (): number =>
  localDeviceUtility.getWindowWidth() - 2 * localDeviceUtility.getHorizontalMarginValueBasedOnScreenSize();
