import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { getLocalisedValueForCount } from '../../../../localization/localize';
import type { IconName } from '../../../../ui/components/icons/icons';
import type { HotelDetailRoom, RoomAmenityItem } from '../../hotelDetailRecords';
import type { RoomContentReply } from '../backEnd/pricingReply';
import { AmenityTypes } from '../roomVocabulary';

const icons: Readonly<Record<string, IconName>> = {
  [AmenityTypes.Size]: 'roomSize',
  [AmenityTypes.MaxOccupancy]: 'maxOccupancy',
  [AmenityTypes.BedroomsQuantity]: 'bedroomsQuantity',
  [AmenityTypes.BathQuantity]: 'bathtub',
  [AmenityTypes.AirConditioned]: 'airConditioned',
  [AmenityTypes.Bathtub]: 'bathtub',
  [AmenityTypes.Dishwasher]: 'dishwasher',
  [AmenityTypes.Insonorization]: 'insonorization',
  [AmenityTypes.Kitchen]: 'kitchen',
  [AmenityTypes.PrivateBathroom]: 'bathtub',
  [AmenityTypes.SoundProofed]: 'insonorization',
  [AmenityTypes.Television]: 'television',
  [AmenityTypes.Views]: 'views',
  [AmenityTypes.WiFi]: 'wifi',
};

export type AdaptHotelDetailAmenities = (
  amenities?: RoomContentReply['amenities'],
  distribution?: RoomContentReply['distribution'],
  maxOccupancy?: number,
) => Pick<HotelDetailRoom, 'mainAmenities' | 'simpleAmenities'>;

export function _adaptHotelDetailAmenities(
  localizeCount: typeof getLocalisedValueForCount,
  amenities: RoomContentReply['amenities'],
  distribution: RoomContentReply['distribution'],
  maxOccupancy?: number,
): ReturnType<AdaptHotelDetailAmenities> {
  const { size, bedrooms, baths } = distribution ?? {};
  const fixed: [type: AmenityTypes, value: number | null | undefined, describe: (value: number) => string][] =
    [
      [AmenityTypes.Size, size, (value) => `${value} m`],
      [
        AmenityTypes.MaxOccupancy,
        maxOccupancy,
        (value) =>
          localizeCount(value, {
            one: 'mobile_app.hdp.detail.amenities.max_occupancy_singular',
            many: 'mobile_app.hdp.detail.amenities.max_occupancy_plural',
          }),
      ],
      [
        AmenityTypes.BedroomsQuantity,
        bedrooms,
        (value) =>
          localizeCount(value, {
            one: 'mobile_app.hdp.detail.amenities.bedrooms_quantity_singular',
            many: 'mobile_app.hdp.detail.amenities.bedrooms_quantity_plural',
          }),
      ],
      [
        AmenityTypes.BathQuantity,
        baths,
        (value) =>
          localizeCount(value, {
            one: 'mobile_app.hdp.detail.amenities.bath_quantity_singular',
            many: 'mobile_app.hdp.detail.amenities.bath_quantity_plural',
          }),
      ],
    ];
  const listed = (amenities ?? []).map(
    ({ id, label }): RoomAmenityItem => ({
      icon: icons[id] ?? 'general',
      label,
      type: id,
    }),
  );
  return {
    mainAmenities: [
      ...fixed.flatMap(([type, value, describe]) =>
        value ? [{ icon: icons[type], label: describe(value), type }] : [],
      ),
      ...listed.filter(({ type }) => type !== AmenityTypes.General),
    ],
    simpleAmenities: listed.filter(({ type }) => type === AmenityTypes.General),
  };
}

export const adaptHotelDetailAmenities: AdaptHotelDetailAmenities = withDependencies(
  _adaptHotelDetailAmenities,
  ServiceKeys.GetLocalisedValueForCount,
);
