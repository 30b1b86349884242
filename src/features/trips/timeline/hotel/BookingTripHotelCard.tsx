import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { StarClassification } from '../../../../ui/components/classification/StarClassification';
import { Icon } from '../../../../ui/components/icons/Icon';
import {
  FastImageWithPlaceholder,
  FastImageWithPlaceholderType,
} from '../../../../ui/components/images/FastImageWithPlaceholder';
import { ImageCounter } from '../../../../ui/components/images/ImageCounter';
import { HorizontalDivider } from '../../../../ui/components/layout/HorizontalDivider';
import { ShadowView } from '../../../../ui/components/ShadowView';
import { Text } from '../../../../ui/components/Text';
import { Touchable } from '../../../../ui/components/Touchable';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { ShadowType } from '../../../../ui/tokens/shadows';
import type { BookingHotel } from '../../bookingRecords';
import { totalRooms } from '../../data/bookingGuests';
import { BookingTripSection } from '../BookingTripSection';

type BookingTripHotelCardProps = {
  hotel: BookingHotel;
  onGalleryPress: () => void;
  onMapPress: () => void;
  onMapLongPress: () => void;
  onPress: () => void;
};

/** Where the traveller stays. */
export function BookingTripHotelCard({
  hotel: { name, images, rating, room, dateToDisplay, address },
  onGalleryPress,
  onMapPress,
  onMapLongPress,
  onPress,
}: BookingTripHotelCardProps) {
  const rooms = totalRooms(room);
  const stay = getLocalizedValueFor('app.my_bookings.timeline.stay');
  const image = images[0]?.url;
  return (
    <BookingTripSection iconSource="hotel" title={stay}>
      <ShadowView type={ShadowType.shadow6} viewStyle={styles.card}>
        <Touchable
          aria-label={getLocalizedValueFor('mobile_app.hdp.detail.show_all_photos')}
          style={styles.photoArea}
          testID="BookingTripHotelPhoto"
          onPress={onGalleryPress}
        >
          <FastImageWithPlaceholder
            type={FastImageWithPlaceholderType.Card}
            source={image && `https:${image}`}
            style={styles.photo}
          />
          {images.length > 1 && <ImageCounter maxCount={images.length} containerStyle={styles.counter} />}
        </Touchable>
        <View style={styles.stayLine}>
          <Icon name="hotel" size={14} color={Color.gray400} />
          <Text style={[styles.caption, styles.rooms]}>
            {`${rooms} ${getLocalizedValueFor(
              rooms > 1 ? 'app.my_bookings.timeline.rooms' : 'app.my_bookings.timeline.room',
            )}`}
          </Text>
          <Text style={styles.caption}>{dateToDisplay}</Text>
        </View>
        <HorizontalDivider />
        <View style={styles.hotel}>
          <Text style={styles.name}>{name || stay}</Text>
          <StarClassification stars={rating} />
          <Touchable
            accessibilityRole="link"
            hitSlop={ADDRESS_HIT_SLOP}
            style={styles.addressLine}
            testID="BookingTripHotelAddress"
            onPress={onMapPress}
            onLongPress={onMapLongPress}
          >
            <Icon name="location" size={16} color={Color.gray400} />
            <Text numberOfLines={2} style={styles.address}>
              {address.fullAddress}
            </Text>
          </Touchable>
        </View>
        <HorizontalDivider />
        <Touchable style={styles.linkArea} onPress={onPress}>
          <Text style={styles.link}>{getLocalizedValueFor('mobile_app.general.see_hotel_details')}</Text>
        </Touchable>
      </ShadowView>
    </BookingTripSection>
  );
}

const ADDRESS_HIT_SLOP = { top: LayoutDimensions.spacing2x, bottom: LayoutDimensions.spacing3x };
const { left, center } = FontAlignment;
const RADIUS = LayoutDimensions.spacing2x;

const styles = StyleSheet.create({
  card: { marginTop: LayoutDimensions.spacing4x, borderRadius: RADIUS, backgroundColor: Color.gray0 },
  photoArea: { height: 160 },
  photo: { flex: 1, borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS },
  counter: { top: LayoutDimensions.spacing2x, opacity: 0.6 },
  stayLine: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing2x,
    paddingHorizontal: LayoutDimensions.spacing4x,
    paddingVertical: LayoutDimensions.spacing3x,
  },
  rooms: { flex: 1 },
  caption: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title5, left, Color.gray400),
    textTransform: 'uppercase',
  },
  hotel: { padding: LayoutDimensions.spacing4x },
  name: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, left, Color.gray800),
  addressLine: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing2x,
    marginTop: LayoutDimensions.spacing,
  },
  address: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, left, Color.gray400),
    flexShrink: 1,
    textDecorationLine: 'underline',
  },
  linkArea: { justifyContent: 'center', minHeight: LayoutDimensions.spacing11x },
  link: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, center, Color.primary400),
});
