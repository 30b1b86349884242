/*
 * Builds the addresses of the holiday and hotel-sunrise pages from the brand's own address plus
 * the app's source fields. Both services differ only in the brand attribute they read; addSource
 * does the rest for both, and throws when the brand has no address.
 */
import { targetBrandAttributesRetriever } from '../../../core/config/targetBrandAttributesRetriever';
import { localDeviceUtility } from '../../../core/services/device/localDeviceUtility';

type BrandAttributes = Pick<typeof targetBrandAttributesRetriever, 'getHolidayUrl' | 'getHotelSunriseUrl'>;
type DeviceUtility = Pick<typeof localDeviceUtility, 'isiOS'>;

/** The brand's address carries a query already. A sub-source may have come with a link. */
function addSource(url: string | undefined, device: DeviceUtility, vtSubSource?: string): string {
  if (!url) {
    throw new Error('The brand has no page for this product');
  }
  // Whatever is not iOS counts as Android.
  const platform = device.isiOS() ? 'ios' : 'android';
  // Encoding keeps the value inside its own field: 'a&b' becomes '&vtSubSource=a%26b'. A missing
  // or empty sub-source leaves the field out altogether.
  const subSource = vtSubSource ? `&vtSubSource=${encodeURIComponent(vtSubSource)}` : '';
  // The fields start with an ampersand, so an address without a query would not get a valid one
  // here.
  return `${url}&platform=duduvud-travel-${platform}-app&ext_cid=app-${platform}${subSource}`;
}

export class TourOperatorHolidayService {
  constructor(
    private readonly brandAttributes: BrandAttributes,
    private readonly device: DeviceUtility,
  ) {}

  buildUrl(vtSubSource?: string): string {
    return addSource(this.brandAttributes.getHolidayUrl(), this.device, vtSubSource);
  }
}

export class HotelSunriseHolidayService {
  constructor(
    private readonly brandAttributes: BrandAttributes,
    private readonly device: DeviceUtility,
  ) {}

  buildUrl(vtSubSource?: string): string {
    return addSource(this.brandAttributes.getHotelSunriseUrl(), this.device, vtSubSource);
  }
}

export const tourOperatorHolidayService = new TourOperatorHolidayService(
  targetBrandAttributesRetriever,
  localDeviceUtility,
);
export const hotelSunriseHolidayService = new HotelSunriseHolidayService(
  targetBrandAttributesRetriever,
  localDeviceUtility,
);
