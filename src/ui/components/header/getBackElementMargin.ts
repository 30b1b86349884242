import { Platform } from 'react-native';
import { Device } from '../../tokens/device';
import { LayoutDimensions } from '../../tokens/layoutDimensions';

/** What the library's own back button leaves at its left, in browsers. */
const BACK_BUTTON_MARGIN = 11;

/** The library's own back button is only as large as what it shows: this makes it easy to hit. */
export const backImageMargins = {
  marginRight: LayoutDimensions.spacing4x,
  marginVertical: 10,
};

/** The left margin of a header's back element, which stands alone or inside the library's back button. */
export function getBackElementMargin(isAlone: boolean): number {
  const margin = Device.getHorizontalMarginValueBasedOnScreenSize();
  if (Platform.OS === 'web') {
    return isAlone ? margin : Math.max(0, margin - BACK_BUTTON_MARGIN);
  }
  return Platform.OS === 'android' ? margin - LayoutDimensions.spacing2x : margin;
}
