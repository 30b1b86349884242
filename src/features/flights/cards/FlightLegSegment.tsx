import { StyleSheet, View } from 'react-native';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { LegDisplayFormatter } from '../offer/legDisplayFormatter';
import { DayDifference } from './DayDifference';

type FlightLegSegmentProps = {
  time: string;
  iataCode: string;
  /** The end at which the leg arrives. */
  isReturn?: boolean;
  /** The airport isn't the one that a traveller would expect. */
  shouldHighlight?: boolean;
  dayDifference?: string;
  testID?: string;
};

/** One end of a leg: when and where. */
export function FlightLegSegment({
  time,
  iataCode,
  isReturn = false,
  shouldHighlight = false,
  dayDifference,
  testID = '',
}: FlightLegSegmentProps) {
  return (
    <View style={isReturn ? styles.atEnd : styles.atStart}>
      <View style={styles.row}>
        <Text style={styles.time}>{LegDisplayFormatter.getFormattedTime(time)}</Text>
        <DayDifference days={dayDifference} testID={`FlightLegSegment${testID}DayDifference`} />
      </View>
      <Text
        style={[styles.code, shouldHighlight && styles.highlighted]}
        testID={`FlightLegSegment${testID}IataCode`}
      >
        {iataCode}
      </Text>
    </View>
  );
}

const { left } = FontAlignment;

const styles = StyleSheet.create({
  atStart: { alignItems: 'flex-start' },
  atEnd: { alignItems: 'flex-end' },
  row: { flexDirection: 'row' },
  time: generateFontStyleWith(FontFamily.ubuntuBold, FontType.large, left, Color.gray800),
  code: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.small, left, Color.gray400),
  highlighted: {
    paddingHorizontal: LayoutDimensions.spacing,
    borderRadius: LayoutDimensions.spacing,
    overflow: 'hidden',
    textAlign: 'center',
    color: Color.warning800,
    backgroundColor: Color.warning50,
  },
});
