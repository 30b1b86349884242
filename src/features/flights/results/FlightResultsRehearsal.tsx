import { startTransition, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { aviqorPriceFormatter } from '../../../core/services/price/aviqorPriceFormatter';
import { localizedTranslationRepository } from '../../../localization/localizedTranslationRepository';
import { CVFastImage } from '../../../ui/components/images/CVFastImage';
import { afterArrival } from '../../../ui/utilities/afterArrival';
import { FlightFilters } from '../flightFilters';
import { FlightSortingStrategy } from '../flightFilterVocabulary';
import { FlightPriceType } from '../flightPriceType';
import { type FlightOffer, type FlightOfferLeg, SearchOptions } from '../flightRecords';
import { MULTIPLE_AIRLINES_CODE } from '../offer/legDisplayFormatter';
import { FlightResultsBody } from './FlightResultsBody';

let hasRun = false;

/**
 * Draws a flight that nobody sees, once, while the traveller still fills in the form. The first cards take twice as
 * long as all later ones: their code has to be read, and their styles and number formats to be made.
 */
export function FlightResultsRehearsal() {
  const [isDrawn, setIsDrawn] = useState(false);
  useEffect(() => {
    if (isDrawn) {
      hasRun = true;
      return afterArrival(() => setIsDrawn(false));
    }
    // Drawn in small steps, between which the form answers.
    return hasRun ? undefined : afterArrival(() => startTransition(() => setIsDrawn(true)));
  }, [isDrawn]);

  return isDrawn ? (
    <View aria-hidden pointerEvents="none" style={styles.unseen}>
      <CVFastImage source={EMPTY_PICTURE} />
      <FlightResultsBody
        isLoading={false}
        isRefreshing={false}
        shouldShowNotificationPermissionsBox={false}
        flights={[createFlight()]}
        searchOptions={new SearchOptions(new FlightFilters(FlightSortingStrategy.best, false))}
        onShowMorePress={doNothing}
        onFlightSelected={doNothing}
        onNotificationBoxPress={doNothing}
      />
    </View>
  ) : null;
}

/** The airline's own would have to be fetched. */
const EMPTY_PICTURE = 'data:image/gif;base64,R0lGODlhAQABAAAAACwAAAAAAQABAAA=';

const doNothing = () => undefined;

const leg: FlightOfferLeg = {
  segments: [
    {
      departureTime: '2000-01-01T00:00:00',
      departureIataCode: '',
      departureAirportName: '',
      arrivalTime: '2000-01-01T00:00:00',
      arrivalIataCode: '',
      arrivalAirportName: '',
      flightNumber: '',
      flightClass: '',
      airlineCode: MULTIPLE_AIRLINES_CODE,
      airlineName: '',
      hasSeatsDisclaimer: false,
    },
  ],
  duration: 0,
  isReturn: false,
  baggage: { smallItem: true, carryOn: false, checked: false },
};

function createFlight(): FlightOffer {
  const locale = localizedTranslationRepository.getCurrentDeviceLocale();
  const [displayValue, displayValueRounded] = [2, 0].map((digits) =>
    aviqorPriceFormatter.formatPrice(locale, 'EUR', 0, digits),
  );
  return {
    outbound: leg,
    inbound: leg,
    priceToShow: {
      typeCode: FlightPriceType.standard,
      currencyCode: 'EUR',
      amountAsNumber: 0,
      decimalDigits: 2,
      displayTotalValue: displayValue,
      displayTotalValueRounded: displayValueRounded,
      displayValue,
      displayValueRounded,
      netPrice: { amount: 0, currency: 'EUR' },
    },
    otherPrices: [],
    mac: '',
    requestId: '',
  };
}

const styles = StyleSheet.create({
  unseen: { ...StyleSheet.absoluteFill, opacity: 0 },
});
