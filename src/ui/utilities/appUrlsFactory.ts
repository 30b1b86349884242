import { Platform } from 'react-native';

const SYSTEM_MAPS = 'https://maps.apple.com/';
const WEB_MAPS = 'https://maps.google.com/';

type MapsPlace = {
  lat?: number;
  lng?: number;
  location?: string;
  platform?: string;
};

/** Links that hand an address, a number or a place to the device's mail, telephone or map app. */
export class AppUrlsFactory {
  static buildEmailAction<T extends string | undefined>(email: T): T | string {
    return email ? `mailto:${email}` : email;
  }

  static buildPhoneCallAction(phone: string | undefined): string | undefined {
    const number = phone?.replace(/\s/g, '');
    return number ? `tel:${number}` : number;
  }

  static buildMapsAction({ lat, lng, location, platform = Platform.OS }: MapsPlace): string | undefined {
    if (!lat || !lng) {
      return undefined;
    }
    const base = platform === 'ios' ? SYSTEM_MAPS : WEB_MAPS;
    const coordinates = `${lat},${lng}`;
    return `${base}?q=${location ? encodeURIComponent(location) : coordinates}&ll=${coordinates}`;
  }
}
