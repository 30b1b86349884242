import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { getLocalizedValueFor } from '../../../../localization/localize';
import type { HotelDetailGeneralInfoItem } from '../../hotelDetailRecords';
import type { AccommodationReply } from '../backEnd/accommodationReply';
import { HotelDetailGeneralInfoTitleMap, HotelDetailGeneralInfoType } from '../hotelDetailVocabulary';

type Descriptions = AccommodationReply['accommodation']['descriptions'];
type Compare = (a: HotelDetailGeneralInfoType, b: HotelDetailGeneralInfoType) => number;

export type AdaptHotelDetailGeneralInfo = (descriptions: Descriptions) => HotelDetailGeneralInfoItem[];

/** Whatever fits no other subject comes last. */
export const hotelDetailGeneralInfoTypeCompare: Compare = (a, b) => {
  if (a === HotelDetailGeneralInfoType.OtherInfo) {
    return 1;
  }
  return b === HotelDetailGeneralInfoType.OtherInfo ? -1 : 0;
};

export function _adaptHotelDetailGeneralInfo(
  localize: typeof getLocalizedValueFor,
  compareTypes: Compare,
  descriptions: Descriptions,
): HotelDetailGeneralInfoItem[] {
  return Object.values(HotelDetailGeneralInfoType)
    .flatMap((type) => {
      const texts = descriptions.filter(({ title }) => title === type).map(({ value }) => value);
      const title = localize(HotelDetailGeneralInfoTitleMap[type]);
      return texts.length > 0 ? [{ type, title, description: texts.join('\n') }] : [];
    })
    .sort((a, b) => compareTypes(a.type, b.type) || a.title.localeCompare(b.title));
}

export const adaptHotelDetailGeneralInfo: AdaptHotelDetailGeneralInfo = withDependencies(
  _adaptHotelDetailGeneralInfo,
  ServiceKeys.GetLocalizedValueFor,
  ServiceKeys.HotelDetailGeneralInfoTypeCompare,
);
