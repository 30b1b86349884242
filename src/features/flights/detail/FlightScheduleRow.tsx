import { StyleSheet, View } from 'react-native';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { DayDifference } from '../cards/DayDifference';
import { LegDisplayFormatter } from '../offer/legDisplayFormatter';

type FlightScheduleRowProps = {
  time: string;
  iataCode: string;
  airportName: string;
  shouldShowDayDifference?: boolean;
  dayDifferenceToDisplay?: string;
  testID?: string;
};

/** A departure or an arrival. */
export function FlightScheduleRow({
  time,
  iataCode,
  airportName,
  shouldShowDayDifference = false,
  dayDifferenceToDisplay,
  testID = '',
}: FlightScheduleRowProps) {
  return (
    <View style={styles.row} testID={testID}>
      <Text style={styles.time}>{LegDisplayFormatter.getFormattedTime(time)}</Text>
      {shouldShowDayDifference && (
        <DayDifference days={dayDifferenceToDisplay} testID={`Schedule${testID}DayDifference`} />
      )}
      <Text numberOfLines={2} style={styles.airport}>
        ({iataCode}) {airportName}
      </Text>
    </View>
  );
}

const { left } = FontAlignment;

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  time: generateFontStyleWith(FontFamily.ubuntuBold, FontType.body2, left, Color.gray800),
  airport: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, left, Color.gray800),
    flex: 1,
    marginLeft: LayoutDimensions.spacing2x,
  },
});
