import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor, getLocalizedWithPlaceHoldersValueFor } from '../../../localization/localize';
import { Icon } from '../../../ui/components/icons/Icon';
import { CVFastImage } from '../../../ui/components/images/CVFastImage';
import { CollapsibleText } from '../../../ui/components/layout/CollapsibleText';
import { HorizontalDivider } from '../../../ui/components/layout/HorizontalDivider';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { BaggageIndicator, BaggageType } from '../cards/BaggageIndicator';
import { airlineImageStyle } from '../cards/FlightLegAirline';
import type { FlightOfferBaggage, FlightOfferSegment } from '../flightRecords';
import { describeCabin } from '../offer/describeCabin';
import { getFlightCode } from '../offer/getFlightCode';
import { LegDisplayFormatter } from '../offer/legDisplayFormatter';

const DOT_SIZE = 10;

type FlightScheduleInfoBoxProps = Pick<
  FlightOfferSegment,
  'airlineCode' | 'airlineName' | 'flightNumber' | 'flightClass' | 'duration' | 'hasSeatsDisclaimer'
> & { baggage?: FlightOfferBaggage; testID?: string };

/** A flight between its departure and its arrival. */
export function FlightScheduleInfoBox({
  airlineCode,
  airlineName,
  flightNumber,
  flightClass,
  duration,
  hasSeatsDisclaimer,
  baggage,
  testID = '',
}: FlightScheduleInfoBoxProps) {
  const [height, setHeight] = useState<number>();
  const flightCode = getFlightCode(airlineCode, flightNumber);
  return (
    <View style={styles.row} testID={testID}>
      <View style={[styles.line, { height }]} testID={`${testID}VerticalDash`}>
        <View style={[styles.dot, styles.firstDot]} />
        <View style={[styles.dot, styles.lastDot]} />
      </View>
      <View style={styles.box} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
        <View style={styles.airline}>
          <CVFastImage {...LegDisplayFormatter.getAirlineImage(airlineCode)} style={airlineImageStyle} />
          <Text style={styles.name}>{airlineName}</Text>
        </View>
        <Text style={styles.text}>
          {flightClass ? `${flightCode} • ${describeCabin(flightClass)}` : flightCode}
        </Text>
        {duration ? (
          <View style={styles.airline}>
            <Icon name="clock" size={16} color={Color.gray400} />
            <Text style={styles.text}>{LegDisplayFormatter.getFormattedDuration(duration)}</Text>
          </View>
        ) : null}
        {baggage && (
          <>
            <HorizontalDivider style={styles.divider} />
            <BaggageIndicator withText type={BaggageType.smallItem} enabled={baggage.smallItem} />
            <BaggageIndicator withText type={BaggageType.carryOn} enabled={baggage.carryOn} />
            <BaggageIndicator withText type={BaggageType.checked} enabled={baggage.checked} />
          </>
        )}
        {hasSeatsDisclaimer && (
          <>
            <HorizontalDivider style={styles.divider} />
            <CollapsibleText
              iconSource="seat"
              title={getLocalizedValueFor('app.flight.results.seats_selection.title')}
              description={getLocalizedWithPlaceHoldersValueFor(
                'app.flight.results.seats_selection.description',
                [airlineName],
              )}
            />
          </>
        )}
      </View>
    </View>
  );
}

const { left } = FontAlignment;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginVertical: LayoutDimensions.spacing2x },
  line: { width: 2, marginHorizontal: LayoutDimensions.spacing5x, backgroundColor: Color.gray100 },
  dot: {
    position: 'absolute',
    left: (2 - DOT_SIZE) / 2,
    width: DOT_SIZE,
    height: DOT_SIZE,
    borderRadius: DOT_SIZE / 2,
    backgroundColor: Color.gray200,
  },
  firstDot: { top: 0 },
  lastDot: { bottom: 0 },
  box: {
    flex: 1,
    gap: LayoutDimensions.spacing2x,
    padding: LayoutDimensions.spacing3x,
    borderWidth: 1,
    borderColor: Color.gray100,
    borderRadius: LayoutDimensions.spacing2x,
  },
  airline: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing2x },
  name: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.body2, left, Color.gray800),
    flexShrink: 1,
  },
  text: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, left, Color.gray400),
  // Its length is that of the box: it must not share in the free height.
  divider: { flexGrow: 0 },
});
