import { Dimensions, Platform, type ScaledSize } from 'react-native';
import { LayoutDimensions } from './layoutDimensions';

const NARROW_WIDTH = 360;
const SMALL_HEIGHT = 600;
const NOTCH_SIZES = [812, 896];

/** Checks of the device's screen. Screen checks read the whole screen, window checks the app's window. */
export class Device {
  /** Android leaves the system's bars out of the window, which the app draws under. */
  static getRealWindowSize(): ScaledSize {
    return Dimensions.get(Platform.OS === 'android' ? 'screen' : 'window');
  }

  static getWindowHeight(): number {
    return Device.getRealWindowSize().height;
  }

  static getWindowSize(): { width: number; height: number } {
    const { width, height } = Dimensions.get('window');
    return { width, height };
  }

  static isSmall(): boolean {
    return Dimensions.get('screen').height < SMALL_HEIGHT;
  }

  static isBig(): boolean {
    return !Device.isSmall();
  }

  static isIphoneNotchFamily(): boolean {
    const { width, height } = Device.getWindowSize();
    return Platform.OS === 'ios' && (NOTCH_SIZES.includes(width) || NOTCH_SIZES.includes(height));
  }

  static hasWidthMinorOrEqualTo360(): boolean {
    return Dimensions ? Dimensions.get('screen').width <= NARROW_WIDTH : false;
  }

  /** The left and right margin of a screen's content. */
  static getHorizontalMarginValueBasedOnScreenSize(): number {
    const width = Dimensions ? Dimensions.get('screen').width : 0;
    if (width <= 320) {
      return LayoutDimensions.spacing2x;
    }
    return width <= 411 ? LayoutDimensions.spacing4x : LayoutDimensions.spacing6x;
  }

  hasWidthMinorOrEqualTo360(): boolean {
    return Device.hasWidthMinorOrEqualTo360();
  }

  isiOS(): boolean {
    return Platform.OS === 'ios';
  }

  isAndroid(): boolean {
    return Platform.OS === 'android';
  }
}
