import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { CallToActionWithShadow } from '../../../../ui/components/buttons/CallToActionWithShadow';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { getShadowStyle, ShadowType } from '../../../../ui/tokens/shadows';
import type { HotelDetailRoom, RoomMealPlan } from '../../hotelDetailRecords';
import { RoomAmenitiesList } from './RoomAmenities';
import { RoomAvailabilityAlertLabel } from './RoomAvailabilityAlertLabel';
import { RoomGallery } from './RoomGallery';
import { RoomPanelMealPlanOptions, type RoomPanelMealPlanOptionsProps } from './RoomPanelMealPlanOptions';
import { RoomPriceDetails, type RoomPriceDetailsProps } from './RoomPriceDetails';

const PICTURE_HEIGHT = 180;

type RoomCardProps = RoomPanelMealPlanOptionsProps &
  Pick<HotelDetailRoom, 'images' | 'roomsLeft' | 'mainAmenities' | 'simpleAmenities' | 'descriptions'> &
  Pick<RoomPriceDetailsProps, 'nights' | 'travellers' | 'onTaxInfoPress' | 'taxesModalTrackingProps'> & {
    roomName: string;
    isVelamaskHotel: boolean;
    /** Rooms that the chosen rate books. */
    numberOfRooms: number;
    /** The chosen rate. */
    selection: RoomMealPlan;
    onGalleryPress: () => void;
    onShowAmenitiesDetailsPress: () => void;
    isLoading: boolean;
    disabled: boolean;
    onBookThisRoomPress: () => void;
  };

export function RoomCard({
  roomName,
  images,
  isVelamaskHotel,
  nights,
  numberOfRooms,
  travellers,
  roomsLeft,
  mainAmenities,
  simpleAmenities,
  descriptions,
  selection,
  onGalleryPress,
  onShowAmenitiesDetailsPress,
  isLoading,
  disabled,
  onBookThisRoomPress,
  onTaxInfoPress,
  taxesModalTrackingProps,
  ...options
}: RoomCardProps) {
  const bookTitle = getLocalizedValueFor('mobile_app.hdp.detail.book_this_room');
  return (
    <View style={styles.card} testID="RoomCard">
      <RoomGallery
        images={images}
        height={PICTURE_HEIGHT}
        isVelamaskHotel={isVelamaskHotel}
        onPress={onGalleryPress}
      />
      <View style={styles.nameRow}>
        <View style={styles.badge}>
          <Text style={styles.badgeText}>{`${numberOfRooms}x`}</Text>
        </View>
        <Text role="heading" style={styles.name}>
          {roomName}
        </Text>
      </View>
      <RoomAvailabilityAlertLabel roomsCount={roomsLeft} />
      <RoomAmenitiesList
        mainAmenities={mainAmenities}
        simpleAmenities={simpleAmenities}
        descriptions={descriptions}
        renderShowDetailsCta
        onShowDetailsPress={onShowAmenitiesDetailsPress}
      />
      <RoomPanelMealPlanOptions {...options} />
      <RoomPriceDetails
        mealPlan={selection}
        nights={nights}
        rooms={numberOfRooms}
        travellers={travellers}
        onTaxInfoPress={onTaxInfoPress}
        taxesModalTrackingProps={taxesModalTrackingProps}
      />
      <CallToActionWithShadow
        title={bookTitle}
        accessibilityLabel={`${bookTitle}, ${roomName}`}
        loading={isLoading}
        disabled={disabled}
        testID="BookThisRoom"
        onPress={onBookThisRoomPress}
      />
    </View>
  );
}

const { left, center } = FontAlignment;

const styles = StyleSheet.create({
  card: {
    gap: LayoutDimensions.spacing4x,
    padding: LayoutDimensions.spacing4x,
    borderRadius: LayoutDimensions.spacing2x,
    backgroundColor: Color.gray0,
    ...getShadowStyle(ShadowType.shadow3),
  },
  nameRow: { flexDirection: 'row', gap: LayoutDimensions.spacing2x },
  badge: {
    alignSelf: 'flex-start',
    paddingHorizontal: LayoutDimensions.spacing1Half,
    borderRadius: LayoutDimensions.spacing,
    backgroundColor: Color.gray800,
  },
  badgeText: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, center, Color.gray0),
  name: { ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, left, Color.gray800), flex: 1 },
});
