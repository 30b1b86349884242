import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  getLocalizedValueFor,
  getLocalizedWithPlaceHoldersValueFor,
} from '../../../../localization/localize';
import { linkOpener } from '../../../../platform/linkOpener';
import { Alert } from '../../../../ui/components/alerts/Alert';
import { AlertType } from '../../../../ui/components/alerts/alertType';
import { LinkText } from '../../../../ui/components/LinkText';
import { MarkdownText } from '../../../../ui/components/markdown/MarkdownText';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import {
  type BookingFlightAirline,
  type BookingFlightLeg,
  BookingFlightSupplier,
  BULLET_CHAR_SEPARATOR,
} from '../../bookingRecords';
import { getAirlinesOf } from '../../data/bookingFlightLegHelpers';

type LuggageDisclaimerProps = { leg: Pick<BookingFlightLeg, 'segments' | 'supplier'> };

/** Sends travellers to the airlines for the details of their luggage. */
export const FlightLuggageDisclaimer = (properties: LuggageDisclaimerProps) =>
  properties.leg.supplier === BookingFlightSupplier.RyanairOfflineIntegration ? (
    <RyanairFlightLuggageDisclaimer {...properties} />
  ) : (
    <DefaultFlightLuggageDisclaimer {...properties} />
  );

export function DefaultFlightLuggageDisclaimer({ leg }: LuggageDisclaimerProps) {
  const airlines = getAirlinesOf(leg).filter(({ name }) => name);
  if (airlines.length === 0) {
    return (
      <Frame>
        <Text style={styles.text}>
          {getLocalizedValueFor('mobile_app.bookings.details.flight.luggage.disclaimer.none')}
        </Text>
      </Frame>
    );
  }
  if (airlines.length === 1) {
    const text = getLocalizedValueFor('mobile_app.bookings.details.flight.luggage.disclaimer.single');
    const [before, after = ''] = text.split('{0}');
    return (
      <Frame>
        <Text style={styles.text}>
          {before}
          <AirlineLink airline={airlines[0]}>{`${airlines[0].name}${after}`}</AirlineLink>
        </Text>
      </Frame>
    );
  }
  return (
    <Frame>
      <Text style={styles.text}>
        {getLocalizedValueFor('mobile_app.bookings.details.flight.luggage.disclaimer.multi')}
      </Text>
      {airlines.map((airline) => (
        <Text key={airline.code} style={styles.text}>
          {`${BULLET_CHAR_SEPARATOR} `}
          <AirlineLink airline={airline}>{airline.name}</AirlineLink>
        </Text>
      ))}
    </Frame>
  );
}

export function RyanairFlightLuggageDisclaimer({ leg }: LuggageDisclaimerProps) {
  const [{ luggagePolicyUrl = '' }] = getAirlinesOf(leg);
  return (
    <Frame>
      <MarkdownText markdownStyles={markdownStyles} onLink={openAddress}>
        {getLocalizedWithPlaceHoldersValueFor(
          'mobile_app.bookings.details.flight.luggage.disclaimer.ryanair',
          [luggagePolicyUrl],
        )}
      </MarkdownText>
    </Frame>
  );
}

const Frame = ({ children }: { children: ReactNode }) => (
  <Alert type={AlertType.informative} style={styles.alert}>
    <View>{children}</View>
  </Alert>
);

const AirlineLink = ({ airline, children }: { airline: BookingFlightAirline; children: ReactNode }) =>
  airline.luggagePolicyUrl ? (
    <LinkText style={styles.link} onPress={() => openAddress(airline.luggagePolicyUrl)}>
      {children}
    </LinkText>
  ) : (
    children
  );

function openAddress(address: string | undefined): void {
  if (address) {
    linkOpener.open(address).catch(() => undefined);
  }
}

const text = generateFontStyleWith(
  FontFamily.ubuntuRegular,
  FontType.body2,
  FontAlignment.left,
  Color.info800,
);

const markdownStyles = { text, link: { color: Color.info800 } };

const styles = StyleSheet.create({
  alert: { marginTop: 0, marginBottom: LayoutDimensions.spacing3x },
  text,
  link: { textDecorationLine: 'underline' },
});
