import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { Icon } from '../../../../ui/components/icons/Icon';
import { VerticalDivider } from '../../../../ui/components/layout/VerticalDivider';
import { Text } from '../../../../ui/components/Text';
import { Touchable } from '../../../../ui/components/Touchable';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { statusUIMapper } from '../../list/statusUIMapper';
import type { TripStatus } from '../../tripRecords';

const CONFIRMED = 'mobile_app.booking_status.confirmed';

type BookingTimelineBannerProps = {
  bookingId: number;
  status: TripStatus;
  onCopyIdPress: () => void;
  onCheckStatusPress: () => void;
};

/** The booking's status, which leads to its web page unless all is well, and its number to copy. */
export function BookingTimelineBanner({
  bookingId,
  status: { label, severity },
  onCopyIdPress,
  onCheckStatusPress,
}: BookingTimelineBannerProps) {
  const { fontFamily, textColor, textDecorationLine } = statusUIMapper(severity);
  return (
    <View style={styles.banner}>
      <Touchable
        disabled={label === CONFIRMED}
        style={styles.section}
        testID="BookingTimelineBannerStatusId"
        onPress={onCheckStatusPress}
      >
        <Text style={styles.caption}>
          {getLocalizedValueFor('app.my_bookings.timeline_banner.check_status.title')}
        </Text>
        <Text
          numberOfLines={2}
          style={[
            generateFontStyleWith(fontFamily, FontType.title4, FontAlignment.center, getTextColor(textColor)),
            { textDecorationLine },
          ]}
          testID="BookingStatus"
        >
          {(label && getLocalizedValueFor(label)) || ' '}
        </Text>
      </Touchable>
      <VerticalDivider style={styles.divider} />
      <Touchable style={styles.section} testID="BookingTimelineBannerBookingId" onPress={onCopyIdPress}>
        <Text style={styles.caption}>
          {getLocalizedValueFor('app.my_bookings.timeline_banner.booking_id.text')}
        </Text>
        <View style={styles.booking}>
          <Text style={styles.id}>{bookingId}</Text>
          <Icon name="copy" size={16} color={Color.gray800} />
        </View>
      </Touchable>
    </View>
  );
}

/** White is for texts on the red of a critical status, which the banner doesn't have. */
const getTextColor = (color: string) => (color === Color.gray0 ? Color.danger500 : color);

const { center } = FontAlignment;

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    borderRadius: LayoutDimensions.spacing2x,
    backgroundColor: Color.gray50,
  },
  section: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: LayoutDimensions.spacing2x,
    paddingVertical: LayoutDimensions.spacing2x,
  },
  divider: { height: 30 },
  caption: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.caption, center, Color.gray800),
    minWidth: 120,
    textTransform: 'uppercase',
  },
  booking: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing },
  id: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, center, Color.gray800),
});
