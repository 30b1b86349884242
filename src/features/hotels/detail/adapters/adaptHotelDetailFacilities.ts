import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { getLocalizedValueFor } from '../../../../localization/localize';
import type { HotelDetailFacilityCategory } from '../../hotelDetailRecords';
import type { AccommodationReply } from '../backEnd/accommodationReply';
import {
  AccommodationFacilitiesIconMap,
  HotelDetailFacilitiesTitleMap,
  HotelDetailFacilityType,
} from '../hotelDetailVocabulary';

type Services = AccommodationReply['accommodation']['services'];

export type AdaptHotelDetailFacilities = (services: Services) => HotelDetailFacilityCategory[];

export const _adaptHotelDetailFacilities = (
  localize: typeof getLocalizedValueFor,
  services: Services,
): HotelDetailFacilityCategory[] =>
  Object.values(HotelDetailFacilityType).flatMap((type) => {
    const bullets = services
      .filter((service) => service.type === type)
      .map(({ label, hasCost }) => ({ label, hasCost }))
      .sort((a, b) => a.label.localeCompare(b.label));
    // Some stored texts end with a line break, which phones show.
    const title = localize(HotelDetailFacilitiesTitleMap[type]).trim();
    return bullets.length > 0 ? [{ type, title, icon: AccommodationFacilitiesIconMap[type], bullets }] : [];
  });

export const adaptHotelDetailFacilities: AdaptHotelDetailFacilities = withDependencies(
  _adaptHotelDetailFacilities,
  ServiceKeys.GetLocalizedValueFor,
);
