import type { LanguageAndCountryHelper } from '../../../../core/config/languageAndCountryHelper';
import { AppCountry } from '../../../../core/config/marketVocabulary';
import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { getLocalizedWithPlaceHoldersValueFor } from '../../../../localization/localize';
import type { Coordinates, HotelDetailLocation } from '../../hotelDetailRecords';
import type { AccommodationReply } from '../backEnd/accommodationReply';

const EARTH_DIAMETER_IN_METRES = 12_742_142;
const MILES_PER_METRE = 0.000621;
const KILOMETRES_PER_METRE = 0.001;

export type AdaptHotelDetailLocation = (reply: AccommodationReply) => HotelDetailLocation;
/** In metres, 0 when one of the places isn't known. */
export type GetDirectLineDistance = (from?: Coordinates, to?: Coordinates) => number;
export type FormatDistanceToCityCenter = (city?: Coordinates, hotel?: Coordinates) => string | undefined;

const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

export const getDirectLineDistance: GetDirectLineDistance = (from, to) => {
  if (!from || !to) {
    return 0;
  }
  const fromLatitude = toRadians(from.latitude);
  const toLatitude = toRadians(to.latitude);
  const halfChord =
    Math.sin((toLatitude - fromLatitude) / 2) ** 2 +
    Math.cos(fromLatitude) *
      Math.cos(toLatitude) *
      Math.sin(toRadians(to.longitude - from.longitude) / 2) ** 2;
  return EARTH_DIAMETER_IN_METRES * Math.asin(Math.sqrt(halfChord));
};

export function _formatDistanceToCityCenter(
  languageAndCountry: Pick<LanguageAndCountryHelper, 'getCountry' | 'getLocale'>,
  measure: GetDirectLineDistance,
  localize: typeof getLocalizedWithPlaceHoldersValueFor,
  city?: Coordinates,
  hotel?: Coordinates,
): string | undefined {
  const inMiles = languageAndCountry.getCountry() === AppCountry.UnitedKingdom;
  const distance = measure(city, hotel) * (inMiles ? MILES_PER_METRE : KILOMETRES_PER_METRE);
  if (!distance) {
    return undefined;
  }
  const number = new Intl.NumberFormat(languageAndCountry.getLocale(), { maximumFractionDigits: 2 });
  return localize('mobile_app.hdp.detail.address.from_city_center', [
    `${number.format(distance)} ${inMiles ? 'mi' : 'km'}`,
  ]);
}

export const formatDistanceToCityCenter: FormatDistanceToCityCenter = withDependencies(
  _formatDistanceToCityCenter,
  ServiceKeys.LanguageAndCountryHelper,
  ServiceKeys.GetDirectLineDistance,
  ServiceKeys.GetLocalizedWithPlaceHoldersValueFor,
);

export function _adaptHotelDetailLocation(
  formatDistance: FormatDistanceToCityCenter,
  { accommodation: { address, coordinates }, cities: [city], countries }: AccommodationReply,
): HotelDetailLocation {
  return {
    address: address ? [address, city.label, countries?.[0].label].filter(Boolean).join(', ') : city.label,
    hotelCoordinates: coordinates,
    distanceFromCityCenter: formatDistance(city.coordinates, coordinates),
  };
}

export const adaptHotelDetailLocation: AdaptHotelDetailLocation = withDependencies(
  _adaptHotelDetailLocation,
  ServiceKeys.FormatDistanceToCityCenter,
);
