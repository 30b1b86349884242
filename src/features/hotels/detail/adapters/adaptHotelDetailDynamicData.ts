import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { HotelDetailDynamicData } from '../../hotelDetailRecords';
import type { AccommodationReply } from '../backEnd/accommodationReply';
import type { AdaptHotelDetailFacilities } from './adaptHotelDetailFacilities';
import type { AdaptHotelDetailGeneralInfo } from './adaptHotelDetailGeneralInfo';
import type { AdaptHotelDetailLocation } from './adaptHotelDetailLocation';

type AdaptHotelDetailDynamicData = (reply: AccommodationReply) => HotelDetailDynamicData;

export function _adaptHotelDetailDynamicData(
  adaptGeneralInfo: AdaptHotelDetailGeneralInfo,
  adaptFacilities: AdaptHotelDetailFacilities,
  adaptLocation: AdaptHotelDetailLocation,
  reply: AccommodationReply,
): HotelDetailDynamicData {
  const { descriptions, services, phone, checkin, checkout, images, opinion } = reply.accommodation;
  return {
    generalInfo: adaptGeneralInfo(descriptions),
    facilities: adaptFacilities(services),
    location: adaptLocation(reply),
    phone,
    checkin,
    checkout,
    fullGallery: images ?? [],
    hasTrustYouReviews: Boolean(opinion?.trustYou),
  };
}

export const adaptHotelDetailDynamicData: AdaptHotelDetailDynamicData = withDependencies(
  _adaptHotelDetailDynamicData,
  ServiceKeys.AdaptHotelDetailGeneralInfo,
  ServiceKeys.AdaptHotelDetailFacilities,
  ServiceKeys.AdaptHotelDetailLocation,
);
