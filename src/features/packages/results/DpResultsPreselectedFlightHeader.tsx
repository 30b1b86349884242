import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { getLocalizedValueFor, getLocalizedWithPlaceHoldersValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { TitleAndDescriptionModal } from '../../../ui/components/sheets/TitleAndDescriptionModal';
import { Text } from '../../../ui/components/Text';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { FlightCartTripInfoModal } from '../../checkout/steps/FlightCartTripInfoModal';
import { FlightCard } from '../../flights/cards/FlightCard';
import { FlightCardBody } from '../../flights/cards/FlightCardBody';
import { flightHelper } from '../../flights/offer/flightHelper';
import { writeResultsCount } from '../../hotels/results/getNumberOfHotelResultsLabel';
import type { SearchLocation } from '../../search/model/searchRecords';
import type { DpFlight } from '../dpProduct';
import { TitleWithInfo } from './TitleWithInfo';

/** Part of the window that the flight's details take. */
const DETAILS_HEIGHT = 0.85;

export type DpResultsPreselectedFlightHeaderProps = {
  flight: DpFlight | undefined;
  /** The search's origin and destination. */
  locations: readonly [SearchLocation | undefined, SearchLocation | undefined];
  pagination: { totalNumberOfResults: number };
};

/** The flight that every package of the list includes. */
export function DpResultsPreselectedFlightHeader({
  flight,
  ...props
}: DpResultsPreselectedFlightHeaderProps) {
  return flight ? <FlightSection {...props} flight={flight} /> : null;
}

type OpenSheet = 'explanation' | 'details';

function FlightSection({
  flight,
  locations: [origin, destination],
  pagination,
}: DpResultsPreselectedFlightHeaderProps & { flight: DpFlight }) {
  const [openSheet, setOpenSheet] = useState<OpenSheet>();
  const { height } = useWindowDimensions();
  const close = () => setOpenSheet(undefined);

  const { segments } = flight.outbound;
  const { departureIataCode } = flightHelper.getFirstSegment(segments);
  const { arrivalIataCode } = flightHelper.getLastSegment(segments);
  return (
    <View style={flightSection.box}>
      <DpResultsPreselectedFlightHeaderTitle onInfoPress={() => setOpenSheet('explanation')} />
      <PreselectedFlightCard flight={flight} onFlightDetailsPress={() => setOpenSheet('details')} />
      <PreselectedFlightModal
        isVisible={openSheet === 'explanation'}
        numberOfOptions={pagination.totalNumberOfResults}
        onDismiss={close}
      />
      <FlightCartTripInfoModal
        isVisible={openSheet === 'details'}
        height={height * DETAILS_HEIGHT}
        flight={{ ...flight, inbound: flight.inbound ?? null }}
        locations={[
          origin ?? { city: '', code: departureIataCode },
          destination ?? { city: '', code: arrivalIataCode },
        ]}
        onClose={close}
      />
    </View>
  );
}

export type HeaderTitleProps = { onInfoPress?: () => void; infoIconVisible?: boolean };

const doNothing = () => undefined;

export function DpResultsPreselectedFlightHeaderTitle({
  onInfoPress = doNothing,
  infoIconVisible = true,
}: HeaderTitleProps) {
  return (
    <View style={styles.title}>
      <TitleWithInfo
        icon="flight"
        title={getLocalizedValueFor('mobile_app.hdp.preselected_flights.title')}
        onInfoPress={infoIconVisible ? onInfoPress : undefined}
        testID="PreselectedFlight"
      />
      <Text style={styles.subtitle}>
        {getLocalizedValueFor('mobile_app.hdp.preselected_flights.subtitle')}
      </Text>
    </View>
  );
}

type PreselectedFlightCardProps = { flight: DpFlight; onFlightDetailsPress: () => void };

export function PreselectedFlightCard({ flight, onFlightDetailsPress }: PreselectedFlightCardProps) {
  return (
    <FlightCard style={styles.card} testID="PreselectedFlight">
      <FlightCardBody
        showAirportAndBaggageInfo
        outbound={flight.outbound}
        inbound={flight.inbound}
        hasDifferentDepartureAirport={flight.hasDifferentInboundDepartureAirport}
        hasDifferentArrivalAirport={flight.hasDifferentInboundArrivalAirport}
        testID="PreselectedFlight"
      />
      <FlightActionFooter labelKey="mobile_app.hdp.preselected_flights.cta" onPress={onFlightDetailsPress} />
    </FlightCard>
  );
}

type FlightActionFooterProps = { labelKey: TranslationKey; onPress: () => void };

export const FlightActionFooter = ({ labelKey, onPress }: FlightActionFooterProps) => (
  <Touchable style={styles.action} testID="FlightActionFooter" onPress={onPress}>
    <Text style={styles.actionText}>{getLocalizedValueFor(labelKey)}</Text>
  </Touchable>
);

type PreselectedFlightModalProps = { isVisible: boolean; numberOfOptions: number; onDismiss: () => void };

export const PreselectedFlightModal = ({
  isVisible,
  numberOfOptions,
  onDismiss,
}: PreselectedFlightModalProps) => (
  <TitleAndDescriptionModal
    isVisible={isVisible}
    body={{
      title: getLocalizedValueFor('mobile_app.hdp.preselected_flights.title'),
      description: getLocalizedWithPlaceHoldersValueFor('mobile_app.hdp.preselected_flights.body.number', [
        writeResultsCount(numberOfOptions),
      ]),
      descriptionStyle: styles.explanation,
    }}
    onDismiss={onDismiss}
  />
);

/** The section also stands above the placeholders of the list. */
export const flightSection = StyleSheet.create({
  box: {
    gap: LayoutDimensions.spacing4x,
    paddingTop: LayoutDimensions.spacing6x,
    paddingBottom: LayoutDimensions.spacing2x,
  },
});

const { left, center } = FontAlignment;

const styles = StyleSheet.create({
  title: { gap: LayoutDimensions.spacing },
  subtitle: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.small, left, Color.gray400),
  card: { borderWidth: 1, borderColor: Color.gray100 },
  action: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: LayoutDimensions.spacing12x,
    borderTopWidth: 1,
    borderTopColor: Color.gray100,
  },
  actionText: generateFontStyleWith(FontFamily.ubuntuBold, FontType.small, center, Color.primary400),
  explanation: { textAlign: 'left' },
});
