import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { Icon } from '../../../../ui/components/icons/Icon';
import { Text } from '../../../../ui/components/Text';
import { Touchable } from '../../../../ui/components/Touchable';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import type { HotelDetailRoom, RoomAmenityItem } from '../../hotelDetailRecords';
import { AmenityTypes } from '../roomVocabulary';

const SHOWN_BESIDE_LINK = 4;

type RoomAmenitiesListProps = Pick<HotelDetailRoom, 'mainAmenities' | 'simpleAmenities' | 'descriptions'> & {
  /** Shows the first amenities and a link to the rest. */
  renderShowDetailsCta: boolean;
  onShowDetailsPress?: () => void;
};

export function RoomAmenitiesList({
  mainAmenities,
  simpleAmenities,
  descriptions,
  renderShowDetailsCta,
  onShowDetailsPress,
}: RoomAmenitiesListProps) {
  const shown = renderShowDetailsCta ? mainAmenities.slice(0, SHOWN_BESIDE_LINK) : mainAmenities;
  const hasAmenities = mainAmenities.length + simpleAmenities.length > 0;
  const hasLink = renderShowDetailsCta && hasAmenities && descriptions.length > 0;
  if (shown.length === 0 && !hasLink) {
    return null;
  }
  return (
    <View style={styles.column}>
      {shown.length > 0 && (
        <View style={styles.amenities} testID="RoomAmenities">
          {shown.map((amenity) => (
            <RoomAmenity key={amenity.type + amenity.label} amenity={amenity} />
          ))}
        </View>
      )}
      {hasLink && (
        <Touchable
          hitSlop={LayoutDimensions.spacing3x}
          style={styles.link}
          testID="ShowAmenitiesDetailsCta"
          onPress={onShowDetailsPress}
        >
          <Text style={styles.linkText}>
            {getLocalizedValueFor('mobile_app.hdp.detail.show_room_details')}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

export function RoomAmenity({ amenity: { icon, label, type } }: { amenity: RoomAmenityItem }) {
  return (
    <View style={styles.amenity} testID={`RoomAmenity${type}`}>
      <Icon name={icon} size={16} color={Color.gray400} />
      <Text style={styles.label}>{label}</Text>
      {type === AmenityTypes.Size && <Text style={styles.square}>2</Text>}
    </View>
  );
}

const { left } = FontAlignment;

const styles = StyleSheet.create({
  column: { gap: LayoutDimensions.spacing3x },
  amenities: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: LayoutDimensions.spacing4x,
    rowGap: LayoutDimensions.spacing2x,
  },
  amenity: { flexDirection: 'row', alignItems: 'center' },
  label: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body3, left, Color.gray400),
    flexShrink: 1,
    marginLeft: LayoutDimensions.spacing,
  },
  /** Beside "25 m". */
  square: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.caption3, left, Color.gray400),
    alignSelf: 'flex-start',
  },
  link: { alignSelf: 'flex-start' },
  linkText: generateFontStyleWith(FontFamily.ubuntuBold, FontType.body3, left, Color.primary400),
});
