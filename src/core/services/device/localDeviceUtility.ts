import { Dimensions, PixelRatio, Platform, type ScaledSize, StatusBar } from 'react-native';
import { deviceFacts } from '../../../platform/deviceFacts';
import { Device } from '../../../ui/tokens/device';

const SMALL_SCREEN_HEIGHT = 800;

/** Facts of the device and of the installed app. Sizes are in points. */
export class LocalDeviceUtility {
  constructor(private readonly facts = deviceFacts) {}

  getScreenSize(): ScaledSize {
    return Dimensions.get('screen');
  }

  getWindowHeight(): number {
    return Device.getRealWindowSize().height;
  }

  getWindowWidth(): number {
    return Device.getRealWindowSize().width;
  }

  /** Whole device pixels. */
  getPixelSizeFor(layoutSize: number): number {
    return Math.floor(PixelRatio.getPixelSizeForLayoutSize(layoutSize));
  }

  isAndroid(): boolean {
    return Platform.OS === 'android';
  }

  isiOS(): boolean {
    return Platform.OS === 'ios';
  }

  isSmallDevice(): boolean {
    return this.getScreenSize().height < SMALL_SCREEN_HEIGHT;
  }

  getHorizontalMarginValueBasedOnScreenSize(): number {
    return Device.getHorizontalMarginValueBasedOnScreenSize();
  }

  getAppVersion(): string {
    return this.facts.appVersion;
  }

  getAppBuildNumber(): string {
    return this.facts.buildNumber;
  }

  getDeviceOSMajorVersion(): string {
    return this.facts.systemVersion.replace(/\..*$/, '');
  }

  getApplicationName(): string {
    return this.facts.applicationName;
  }

  getBundleId(): string {
    return this.facts.bundleId;
  }

  getAndroidStatusBarHeight(): number {
    return StatusBar.currentHeight ?? 0;
  }

  /** Sent with every request. */
  async getUserAgent(): Promise<string> {
    const system = await this.facts.getSystemUserAgent().catch(() => '');
    return `CvtApp/${this.getAppVersion()} (brand: ${this.getApplicationName()}) ${system}`;
  }
}

export const localDeviceUtility = new LocalDeviceUtility();
