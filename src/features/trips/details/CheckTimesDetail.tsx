import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DateFormat } from '../../../core/services/dates/dateFormat';
import { getLocalizedValueFor, getLocalizedWithPlaceHoldersValueFor } from '../../../localization/localize';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { useFormattedDate } from '../timeline/useFormattedDate';

/** Times of day, such as "14:00". */
type CheckTimes = { from?: string; to?: string };

type CheckTimesDetailProps = {
  /** Unix seconds or texts. */
  departureDate: number | string;
  returnDate: number | string;
  checkIn: CheckTimes;
  checkOut: CheckTimes;
  /** Otherwise the dates are read in UTC: a day that arrived as text stays the same day everywhere. */
  useLocalTime?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** When guests may arrive and when they have to leave. */
export function CheckTimesDetail({
  departureDate,
  returnDate,
  checkIn,
  checkOut,
  useLocalTime = false,
  style,
  testID,
}: CheckTimesDetailProps) {
  const arrival = useFormattedDate(departureDate, DateFormat.ShortDayDateMonth, useLocalTime);
  const departure = useFormattedDate(returnDate, DateFormat.ShortDayDateMonth, useLocalTime);
  return (
    <View style={[styles.box, style]} testID={testID}>
      <CheckTimeInfo date={arrival} {...checkIn} />
      <View style={styles.divider} />
      <CheckTimeInfo out date={departure} {...checkOut} />
    </View>
  );
}

export function CheckTimeInfo({
  out = false,
  date,
  from,
  to,
}: CheckTimes & { out?: boolean; date?: string }) {
  const times = describeTimes({ from, to });
  return (
    <View style={styles.column}>
      <Text style={styles.label}>
        {getLocalizedValueFor(
          out ? 'app.my_bookings.details.hotel.check.out' : 'app.my_bookings.details.hotel.check.in',
        )}
      </Text>
      <Text style={styles.text}>{date}</Text>
      {times && <Text style={styles.text}>{times}</Text>}
    </View>
  );
}

function describeTimes({ from, to }: CheckTimes): string | undefined {
  if (from && to) {
    return `${from} - ${to}`;
  }
  if (from) {
    return getLocalizedWithPlaceHoldersValueFor('app.my_bookings.details.hotel.check.from', [from]);
  }
  return to && getLocalizedWithPlaceHoldersValueFor('app.my_bookings.details.hotel.check.to', [to]);
}

const { left } = FontAlignment;

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    marginVertical: LayoutDimensions.spacing4x,
    borderWidth: 1,
    borderColor: Color.gray100,
    borderRadius: LayoutDimensions.spacing2x,
    backgroundColor: Color.gray0,
  },
  column: { flex: 1, padding: LayoutDimensions.spacing4x },
  divider: { width: 1, backgroundColor: Color.gray100 },
  label: generateFontStyleWith(FontFamily.ubuntuBold, FontType.body2, left, Color.gray800),
  text: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, left, Color.gray800),
});
