import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../ui/components/icons/Icon';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import type { FlightOfferLeg } from '../flightRecords';
import { flightHelper } from '../offer/flightHelper';
import { LegDisplayFormatter } from '../offer/legDisplayFormatter';

const MOON_SIZE = 12;
const ARROW_HEAD_SIZE = 12;
const DOT_SIZE = 10;

type FlightLegStopsProps = { leg: FlightOfferLeg; shouldShowMoonIcon?: boolean; testID?: string };

/** How long a leg takes, and how often the traveller changes on the way. */
export function FlightLegStops({
  leg: { duration, segments },
  shouldShowMoonIcon = false,
  testID = '',
}: FlightLegStopsProps) {
  const stops = flightHelper.getSegmentsNumberOfStops(segments);
  const waiting = LegDisplayFormatter.getFormattedDurationOfStops(segments);
  return (
    <View style={styles.column}>
      <View style={styles.row}>
        <Text style={styles.text} testID={`FlightLegDuration${testID}`}>
          {LegDisplayFormatter.getFormattedDuration(duration)}
        </Text>
        {shouldShowMoonIcon && (
          <Icon
            name="moon"
            size={MOON_SIZE}
            color={Color.gray400}
            testID={`FlightLegDuration${testID}MoonIcon`}
          />
        )}
      </View>
      <Arrow stops={stops} />
      <Text numberOfLines={1} style={styles.text} testID={`FlightLegStops${testID}`}>
        {LegDisplayFormatter.getFormattedStops(stops)}
        {waiting ? <Text testID={`FlightLegStopsDuration${testID}`}>{` (${waiting})`}</Text> : null}
      </Text>
    </View>
  );
}

function Arrow({ stops }: { stops: number }) {
  return (
    <View style={styles.arrow}>
      <View style={styles.line} />
      <Icon name="rightArrowFill" size={ARROW_HEAD_SIZE} color={Color.gray200} style={styles.arrowHead} />
      <View style={styles.dots}>
        {Array.from({ length: stops }, (_, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the dots are all alike
          <View key={index} style={styles.dot} testID={`#${index}Stop`} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing },
  text: generateFontStyleWith(
    FontFamily.ubuntuRegular,
    FontType.extraSmall,
    FontAlignment.center,
    Color.gray400,
  ),
  arrow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    height: ARROW_HEAD_SIZE,
  },
  line: { flex: 1, height: 1, backgroundColor: Color.gray200 },
  // The tip of the drawing lies inside its box.
  arrowHead: { marginLeft: -8, marginRight: -3 },
  dots: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: LayoutDimensions.spacingHalf,
  },
  dot: {
    width: DOT_SIZE,
    height: DOT_SIZE,
    borderRadius: DOT_SIZE / 2,
    borderWidth: DOT_SIZE / 4,
    borderColor: Color.gray0,
    backgroundColor: Color.gray800,
  },
});
