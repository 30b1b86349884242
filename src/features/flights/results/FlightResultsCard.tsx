import { Pressable, StyleSheet } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { HighlightableCard } from '../../../ui/components/layout/HighlightableCard';
import { Color } from '../../../ui/tokens/color';
import { FlightCard } from '../cards/FlightCard';
import { FlightCardBody } from '../cards/FlightCardBody';
import { getLegPrices } from '../detail/getLegPrices';
import type { FlightOffer, SearchOptions } from '../flightRecords';
import { flightHelper } from '../offer/flightHelper';
import { describeOffer } from './describeOffer';
import { FlightTextFooter } from './FlightTextFooter';

type FlightResultsCardProps = {
  searchOptions: SearchOptions;
  flight: FlightOffer;
  testID: string;
  onPress: () => void;
  shouldShowAgencyFees: boolean;
};

/** An offer of the list. The cheapest and the fastest ones stand out. */
export function FlightResultsCard({
  searchOptions,
  flight,
  testID,
  onPress,
  shouldShowAgencyFees,
}: FlightResultsCardProps) {
  const { outbound, inbound, priceToShow, agencyCommission } = flight;
  const { shouldHighlight, copy, icon } = flightHelper.shouldHighlightCard(flight, searchOptions);
  const label = copy ? getLocalizedValueFor(copy) : '';
  const legPrices = getLegPrices(flight);
  const agencyFee = shouldShowAgencyFees ? agencyCommission : undefined;
  const words = describeOffer(flight, label, agencyFee);
  // Beside the fee stands a button of its own, which a button around the whole card would hide from screen readers.
  const hasFeeButton = agencyFee !== undefined && legPrices.length > 0;
  const body = (
    <FlightCardBody
      showAirportAndBaggageInfo
      outbound={outbound}
      inbound={inbound}
      hasDifferentDepartureAirport={flight.hasDifferentInboundDepartureAirport}
      hasDifferentArrivalAirport={flight.hasDifferentInboundArrivalAirport}
      testID={testID}
    />
  );
  return (
    <HighlightableCard
      highlighted={shouldHighlight}
      icon={icon}
      text={label}
      aria-label={words}
      hasControls={hasFeeButton}
      testID={testID}
      onPress={onPress}
    >
      <FlightCard style={!shouldHighlight && styles.bordered} testID={testID}>
        {hasFeeButton ? (
          <Pressable accessibilityRole="button" aria-label={words} onPress={onPress}>
            {body}
          </Pressable>
        ) : (
          body
        )}
        <FlightTextFooter
          outbound={outbound}
          inbound={inbound}
          price={priceToShow}
          legPrices={legPrices}
          agencyFee={agencyFee}
          testID={testID}
        />
      </FlightCard>
    </HighlightableCard>
  );
}

const styles = StyleSheet.create({ bordered: { borderWidth: 1, borderColor: Color.gray100 } });
