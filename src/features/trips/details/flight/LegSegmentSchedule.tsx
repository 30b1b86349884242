import { StyleSheet, View } from 'react-native';
import {
  getLocalizedValueFor,
  getLocalizedWithPlaceHoldersValueFor,
} from '../../../../localization/localize';
import { Icon } from '../../../../ui/components/icons/Icon';
import { CVFastImage, type CVFastImageProps } from '../../../../ui/components/images/CVFastImage';
import { CollapsibleText } from '../../../../ui/components/layout/CollapsibleText';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { getFlightCode } from '../../../flights/offer/getFlightCode';
import { LegDisplayFormatter } from '../../../flights/offer/legDisplayFormatter';
import { detailStyles } from '../detailStyles';
import { LegScheduleBullet, LineType } from './LegScheduleBullet';

type LegSegmentScheduleProps = {
  /** Of the leg. */
  first?: boolean;
  departureAirportName: string;
  departureAirportTerminal?: string;
  departureAirportIataCode: string;
  departureTime?: string;
  arrivalAirportName: string;
  arrivalAirportTerminal?: string;
  arrivalAirportIataCode: string;
  arrivalTime?: string;
  airlineName: string;
  airlineCode: string;
  flightNumber: string;
  flightClass?: string;
  /** Absent for the last flight. */
  nextDepartureTime?: string;
  hasSeatsDisclaimer?: boolean;
};

const { getFormattedTime, getFullDayDifferenceToDisplay, getFormattedConnection, getAirlineImage } =
  LegDisplayFormatter;

/** A flight of a leg: its departure, its arrival, and the wait for the next one. */
export function LegSegmentSchedule({
  first = false,
  departureAirportName,
  departureAirportTerminal,
  departureAirportIataCode,
  departureTime,
  arrivalAirportName,
  arrivalAirportTerminal,
  arrivalAirportIataCode,
  arrivalTime,
  airlineName,
  airlineCode,
  flightNumber,
  flightClass,
  nextDepartureTime,
  hasSeatsDisclaimer = false,
}: LegSegmentScheduleProps) {
  return (
    <>
      <LegScheduleBullet
        time={getFormattedTime(departureTime)}
        iataCode={departureAirportIataCode}
        airportName={departureAirportName}
        dayDifference={getFullDayDifferenceToDisplay(departureTime, arrivalTime)}
        filled={first}
        lineType={LineType.Solid}
      >
        <Terminal terminal={departureAirportTerminal} />
        <LegSegmentScheduleFlightBox
          airlineImage={getAirlineImage(airlineCode)}
          airlineCarrier={airlineName}
          airlineCode={airlineCode}
          flightNumber={flightNumber}
          flightClass={flightClass}
          hasSeatsDisclaimer={hasSeatsDisclaimer}
        />
      </LegScheduleBullet>
      <LegScheduleBullet
        time={getFormattedTime(arrivalTime)}
        iataCode={arrivalAirportIataCode}
        airportName={arrivalAirportName}
        dayDifference={getFullDayDifferenceToDisplay(nextDepartureTime && arrivalTime, nextDepartureTime)}
        filled={!nextDepartureTime}
        lineType={nextDepartureTime ? LineType.Dot : LineType.None}
      >
        {(arrivalAirportTerminal || nextDepartureTime) && (
          <>
            <Terminal terminal={arrivalAirportTerminal} />
            {nextDepartureTime && (
              <LegSegmentScheduleConnectionBox
                time={arrivalTime && getFormattedConnection(arrivalTime, nextDepartureTime)}
              />
            )}
          </>
        )}
      </LegScheduleBullet>
    </>
  );
}

const Terminal = ({ terminal }: { terminal?: string }) =>
  terminal ? (
    <Text numberOfLines={1} style={detailStyles.greyText}>
      {getLocalizedWithPlaceHoldersValueFor('app.flight.results.terminal', [terminal])}
    </Text>
  ) : null;

export const LegSegmentScheduleConnectionBox = ({ time = '' }: { time?: string }) => (
  <View style={styles.connection}>
    <Icon name="information" size={16} color={Color.gray800} style={styles.topIcon} />
    <Text style={[detailStyles.text, styles.growing]}>
      {`${getLocalizedValueFor('app.flight.results.connection_time')} ${time}`}
    </Text>
  </View>
);

type LegSegmentScheduleFlightBoxProps = {
  airlineImage: Pick<CVFastImageProps, 'source' | 'placeholder'>;
  airlineCarrier?: string;
  airlineCode: string;
  flightClass?: string;
  flightNumber?: string;
  hasSeatsDisclaimer?: boolean;
};

export function LegSegmentScheduleFlightBox({
  airlineImage,
  airlineCarrier = '',
  airlineCode,
  flightClass,
  flightNumber = '',
  hasSeatsDisclaimer = false,
}: LegSegmentScheduleFlightBoxProps) {
  const flight = getLocalizedWithPlaceHoldersValueFor('app.flight.results.flight', [
    getFlightCode(airlineCode, flightNumber),
  ]);
  return (
    <View style={styles.flight}>
      <View style={detailStyles.iconRow}>
        <CVFastImage {...airlineImage} style={styles.airline} />
        <Text numberOfLines={1} style={[detailStyles.label, styles.growing]}>
          {airlineCarrier}
        </Text>
      </View>
      <BulletLine>{flight}</BulletLine>
      {flightClass ? <BulletLine>{flightClass}</BulletLine> : null}
      {hasSeatsDisclaimer && (
        <CollapsibleText
          iconSource="seat"
          title={getLocalizedValueFor('app.flight.results.seats_selection.title')}
          description={getLocalizedWithPlaceHoldersValueFor(
            'app.flight.results.seats_selection.description',
            [airlineCarrier],
          )}
        />
      )}
    </View>
  );
}

const BulletLine = ({ children }: { children: string }) => (
  <View style={detailStyles.iconRow}>
    <Text style={[detailStyles.greyText, styles.bullet]}>•</Text>
    <Text numberOfLines={1} style={[detailStyles.greyText, styles.growing]}>
      {children}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  growing: { flex: 1 },
  topIcon: { marginTop: LayoutDimensions.spacingHalf },
  connection: {
    flexDirection: 'row',
    gap: LayoutDimensions.spacing2x,
    padding: LayoutDimensions.spacing3x,
    borderRadius: LayoutDimensions.spacing2x,
    backgroundColor: Color.gray50,
  },
  flight: {
    gap: LayoutDimensions.spacing,
    padding: LayoutDimensions.spacing3x,
    borderWidth: 1,
    borderColor: Color.gray100,
    borderRadius: LayoutDimensions.spacing2x,
  },
  airline: { width: 16, height: 16, borderRadius: LayoutDimensions.spacing },
  bullet: { width: 16, textAlign: 'center' },
});
