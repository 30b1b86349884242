import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import {
  getLocalizedValueFor,
  getLocalizedWithPlaceHoldersValueFor,
} from '../../../../localization/localize';
import { lowerCaseInSentence } from '../../../../localization/lowerCaseInSentence';
import { Icon } from '../../../../ui/components/icons/Icon';
import type { IconName } from '../../../../ui/components/icons/icons';
import { Landscape } from '../../../../ui/components/illustrations/Landscape';
import { HorizontalDivider } from '../../../../ui/components/layout/HorizontalDivider';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import type { BookingHotelRoom, BookingHotelRoomDisplay } from '../../bookingRecords';
import { totalAdultsCount, totalChildrenCount, totalRooms } from '../../data/bookingGuests';
import { detailStyles } from '../detailStyles';

/** All booked rooms in one. */
export function HotelDetailsRoomCard({ room }: { room: BookingHotelRoom }) {
  const adults = totalAdultsCount(room);
  const children = totalChildrenCount(room);
  return (
    <View style={detailStyles.card}>
      <View style={styles.headline}>
        <Landscape name="room" style={styles.picture} />
        <Text style={[detailStyles.cardTitle, detailStyles.shrinking]}>
          {`${totalRooms(room)}x ${room.name}`}
        </Text>
      </View>
      <Attribute iconSource="aIconsAccount">
        {getLocalizedWithPlaceHoldersValueFor(
          adults > 1
            ? 'app.my_bookings.details.hotel.room.adults'
            : 'app.my_bookings.details.hotel.room.adult',
          [String(adults)],
        )}
      </Attribute>
      <Attribute iconSource="child">
        {getLocalizedWithPlaceHoldersValueFor(
          children > 1
            ? 'app.my_bookings.details.hotel.room.children'
            : 'app.my_bookings.details.hotel.room.child',
          [String(children)],
        )}
      </Attribute>
      <Attribute iconSource="foodAndDrink">{room.mealPlan}</Attribute>
    </View>
  );
}

type AttributeProps = { children: string; iconSource?: IconName; style?: StyleProp<ViewStyle> };

export const Attribute = ({ children, iconSource, style }: AttributeProps) => (
  <View style={[detailStyles.iconRow, styles.attribute, style]}>
    {iconSource && <Icon name={iconSource} size={16} color={Color.gray400} />}
    <Text style={[detailStyles.greyText, detailStyles.shrinking]}>{children}</Text>
  </View>
);

/** Who sleeps in one of the rooms, counted from 0. */
export function HotelDetailsGuestsCard({
  index,
  display,
}: {
  index: number;
  display: BookingHotelRoomDisplay;
}) {
  const guests = display.adults + display.children;
  const guestsWord = getLocalizedValueFor(
    guests > 1 ? 'app.my_bookings.details.hotel.room.guests' : 'app.my_bookings.details.hotel.room.guest',
  );
  return (
    <View style={[detailStyles.card, styles.guests]}>
      <View style={styles.guestsHeadline}>
        <Text style={detailStyles.label}>
          {`${getLocalizedValueFor('app.my_bookings.timeline.room')} ${index + 1}`}
        </Text>
        <Text style={detailStyles.greyText}>{`${guests} ${lowerCaseInSentence(guestsWord)}`}</Text>
      </View>
      {display.bookedTo ? (
        <>
          <HorizontalDivider style={styles.divider} />
          <Text style={detailStyles.label}>
            {`${getLocalizedValueFor('app.my_bookings.details.hotel.room.guest')} 1`}
          </Text>
          <Text style={detailStyles.greyText}>{display.bookedTo}</Text>
        </>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  headline: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing3x,
    marginBottom: LayoutDimensions.spacing2x,
  },
  picture: { width: 64, height: 64, borderRadius: LayoutDimensions.spacing },
  attribute: { marginTop: LayoutDimensions.spacing2x },
  guests: { marginBottom: LayoutDimensions.spacing3x },
  guestsHeadline: { flexDirection: 'row', justifyContent: 'space-between' },
  divider: { flexGrow: 0, marginVertical: LayoutDimensions.spacing3x },
});
