import { StyleSheet, View } from 'react-native';
import { dateToUnixConverter, unixDateFormatterUtc } from '../../../../core/services/dates/dateServices';
import type { DateToUnixConverter } from '../../../../core/services/dates/dateToUnixConverter';
import type { UnixDateFormatter } from '../../../../core/services/dates/unixDateFormatter';
import {
  getLocalizedValueFor,
  getLocalizedWithPlaceHoldersValueFor,
} from '../../../../localization/localize';
import { Icon } from '../../../../ui/components/icons/Icon';
import type { IconName } from '../../../../ui/components/icons/icons';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import {
  type BookingFlightLeg,
  type BookingFlightLuggage,
  BookingFlightLuggageType,
  type BookingFlightPassenger,
  BookingFlightPassengerType,
  BULLET_CHAR_SEPARATOR,
} from '../../bookingRecords';
import {
  getArrival,
  getDeparture,
  getFormattedPassengerFlightDetails,
} from '../../data/bookingFlightLegHelpers';
import { detailStyles } from '../detailStyles';
import { Accordion } from './Accordion';

type FlightPassengerCardProps = { leg: BookingFlightLeg; passenger: BookingFlightPassenger };

/** A passenger of a flight leg; opened, also what the passenger may take along. */
export function FlightPassengerCard({ leg, passenger }: FlightPassengerCardProps) {
  return (
    <Accordion
      containerStyle={styles.card}
      header={
        <View style={styles.header}>
          <View style={styles.badge}>
            <Icon name="aIconsAccount" size={16} color={Color.gray800} />
          </View>
          <View style={detailStyles.shrinking}>
            <Text style={detailStyles.label}>{passenger.name}</Text>
            <Text style={detailStyles.greyText}>
              {getFormattedDetails(
                passenger,
                getLocalizedValueFor,
                dateToUnixConverter,
                unixDateFormatterUtc,
              )}
            </Text>
          </View>
        </View>
      }
    >
      <View style={[detailStyles.box, styles.body]}>
        <Text style={detailStyles.label}>
          {`${getDeparture(leg).airport.city} - ${getArrival(leg).airport.city}`}
        </Text>
        <Text style={detailStyles.greyText}>
          {getFormattedPassengerFlightDetails(leg, getLocalizedValueFor)}
        </Text>
        {passenger.hasPriorityBoarding && (
          <Text style={styles.priority}>
            {getLocalizedValueFor('app.my_bookings.details.flight.passenger.priority_boarding')}
          </Text>
        )}
        <View style={styles.luggage}>
          {passenger.luggage.map((luggage, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the pieces have no identity beyond their place
            <FlightLuggageItem key={index} luggage={luggage} />
          ))}
        </View>
      </View>
    </Accordion>
  );
}

const passengerKeys = {
  [BookingFlightPassengerType.Adult]: 'app.my_bookings.details.flight.passenger.adult',
  [BookingFlightPassengerType.Child]: 'app.my_bookings.details.flight.passenger.child',
  [BookingFlightPassengerType.Infant]: 'app.my_bookings.details.flight.passenger.infant',
} as const;

/** "Adult  •  28/02/1990", the day as it is in the passport. */
export function getFormattedDetails(
  { type, birthDate }: Pick<BookingFlightPassenger, 'type' | 'birthDate'>,
  localize: typeof getLocalizedValueFor,
  dateReader: Pick<DateToUnixConverter, 'convertFromFullDate'>,
  dateFormatter: Pick<UnixDateFormatter, 'formatToDayMonthYear'>,
): string {
  const label = localize(passengerKeys[type] ?? passengerKeys[BookingFlightPassengerType.Adult]);
  return birthDate
    ? [label, dateFormatter.formatToDayMonthYear(dateReader.convertFromFullDate(birthDate))].join(
        BULLET_CHAR_SEPARATOR,
      )
    : label;
}

const luggageKinds = {
  [BookingFlightLuggageType.HandBag]: { icon: 'smallBag', key: 'hand_bag' },
  [BookingFlightLuggageType.CabinLuggage]: { icon: 'cabinBag', key: 'cabin_bag' },
  [BookingFlightLuggageType.CheckedLuggage]: { icon: 'checkedBag', key: 'checked_bag' },
} as const satisfies Record<BookingFlightLuggageType, { icon: IconName; key: string }>;

export function FlightLuggageItem({ luggage }: { luggage: BookingFlightLuggage }) {
  // An entry without an amount is one piece.
  const { type, amount = 1, size, weight } = luggage;
  const { icon, key } = luggageKinds[type] ?? luggageKinds[BookingFlightLuggageType.CheckedLuggage];
  const isIncluded = amount !== 0;
  const measures = [size, weight].filter(Boolean).join(', ');
  return (
    <View style={styles.item}>
      <Icon name={icon} size={48} color={Color.gray400} style={!isIncluded && styles.missingPicture} />
      <View style={detailStyles.shrinking}>
        <Text style={[detailStyles.text, !isIncluded && styles.missing]}>
          {isIncluded
            ? getLocalizedWithPlaceHoldersValueFor(`app.my_bookings.details.flight.passenger.${key}`, [
                String(amount),
              ])
            : getLocalizedValueFor(`app.my_bookings.details.flight.passenger.${key}.zero`)}
        </Text>
        {measures ? <Text style={detailStyles.greyText}>{measures}</Text> : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: LayoutDimensions.spacing3x },
  header: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing3x },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: Color.gray100,
  },
  body: { marginHorizontal: LayoutDimensions.spacing4x, marginBottom: LayoutDimensions.spacing4x },
  priority: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.body3, FontAlignment.left, Color.gray0),
    alignSelf: 'flex-start',
    marginTop: LayoutDimensions.spacing2x,
    paddingHorizontal: LayoutDimensions.spacing2x,
    paddingVertical: LayoutDimensions.spacing,
    borderRadius: LayoutDimensions.spacing,
    overflow: 'hidden',
    backgroundColor: Color.primary400,
  },
  luggage: { gap: LayoutDimensions.spacing2x, marginTop: LayoutDimensions.spacing3x },
  item: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing3x },
  missingPicture: { opacity: 0.2 },
  missing: { color: Color.gray200 },
});
