import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../ui/components/icons/Icon';
import type { IconName } from '../../../ui/components/icons/icons';
import { CVFastImage } from '../../../ui/components/images/CVFastImage';
import { Text } from '../../../ui/components/Text';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { LegDisplayFormatter } from '../../flights/offer/legDisplayFormatter';

/** What a tap on the row, or on what encloses it, does. */
export const LegRowActionType = { Navigate: 'navigate', Expand: 'expand', Collapse: 'collapse' } as const;
export type LegRowActionType = (typeof LegRowActionType)[keyof typeof LegRowActionType];

const actionIcons: Record<LegRowActionType, IconName> = {
  [LegRowActionType.Navigate]: 'rightArrowFill',
  [LegRowActionType.Expand]: 'downArrowFill',
  [LegRowActionType.Collapse]: 'upArrowFill',
};

export type LegRowProps = {
  /** Wall-clock times of the airports, as the back end sent them; empty when there is none. */
  departureTime: string;
  arrivalTime: string;
  departureIataCode: string;
  arrivalIataCode: string;
  durationMinutes: number;
  stops: number;
  /** Without one a picture for any airline stands there. */
  airlineIconUri?: string;
  highlightDepartureAirport?: boolean;
  highlightArrivalAirport?: boolean;
  onPress?: () => void;
  actionType?: LegRowActionType;
  testID?: string;
};

/** A flight leg in two lines. */
export function LegRow({ onPress, ...leg }: LegRowProps) {
  // Without an action of its own a tap reaches what encloses the row.
  return onPress ? (
    <Touchable style={styles.row} onPress={onPress}>
      <LegSummary {...leg} />
    </Touchable>
  ) : (
    <View style={styles.row}>
      <LegSummary {...leg} />
    </View>
  );
}

function LegSummary({
  departureTime,
  arrivalTime,
  departureIataCode,
  arrivalIataCode,
  durationMinutes,
  stops,
  airlineIconUri,
  highlightDepartureAirport = false,
  highlightArrivalAirport = false,
  actionType,
  testID,
}: Omit<LegRowProps, 'onPress'>) {
  const days = LegDisplayFormatter.getDayDifferenceToDisplay(departureTime, arrivalTime);
  const [departure, arrival] = [departureTime, arrivalTime].map(
    (time) => LegDisplayFormatter.getFormattedTime(time) ?? '',
  );
  return (
    <>
      <CVFastImage
        source={airlineIconUri}
        placeholder="atomsCarrierLogosACarrierLogosAirlinesNoimage"
        contentFit="contain"
        style={styles.airline}
      />
      <View style={styles.lines}>
        <View style={styles.line}>
          <Text style={styles.times}>
            {`${departure} - ${arrival}`}
            {days && <Text style={styles.days}>{` ${days}`}</Text>}
          </Text>
          <Text style={styles.detail}>{LegDisplayFormatter.getFormattedStops(stops)}</Text>
        </View>
        <View style={styles.line}>
          <Text style={styles.airports} testID={testID}>
            <Text style={highlightDepartureAirport && styles.highlight}>{departureIataCode}</Text>
            {' - '}
            <Text style={highlightArrivalAirport && styles.highlight}>{arrivalIataCode}</Text>
          </Text>
          <Text style={styles.detail}>{LegDisplayFormatter.getFormattedDuration(durationMinutes)}</Text>
        </View>
      </View>
      {actionType && <Icon name={actionIcons[actionType]} size={16} color={Color.gray400} />}
    </>
  );
}

const { left, right } = FontAlignment;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing3x },
  airline: { width: 24, height: 24, borderRadius: 4 },
  lines: { flex: 1, gap: LayoutDimensions.spacingHalf },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: LayoutDimensions.spacing2x,
  },
  times: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, left, Color.gray800),
  days: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title5, left, Color.gray800),
  airports: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, left, Color.gray400),
  highlight: { color: Color.warning600, backgroundColor: Color.warning50 },
  detail: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, right, Color.gray400),
});
