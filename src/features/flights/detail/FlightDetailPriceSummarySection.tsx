import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor, getLocalizedWithPlaceHoldersValueFor } from '../../../localization/localize';
import { CallToActionWithShadow } from '../../../ui/components/buttons/CallToActionWithShadow';
import { BottomBar } from '../../../ui/components/layout/BottomBar';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import type { CheckoutFlight, CheckoutPrice } from '../checkoutFlight';
import type { FlightOfferAgencyCommission, FlightOfferLeg } from '../flightRecords';
import { formatPriceFor } from '../offer/formatPriceFor';
import { FlightFunnelTrackingAppScreen } from '../tracking/flightFunnelTrackingVocabulary';
import { AgencyFeeInfoButton } from './AgencyFeeInfoButton';
import { getLegPrices, type LegPrice } from './getLegPrices';

type FlightDetailPriceSummarySectionProps = {
  outbound: FlightOfferLeg;
  inbound?: FlightOfferLeg | null;
  price: CheckoutPrice;
  legPrices: readonly LegPrice[];
  agencyFee?: FlightOfferAgencyCommission;
  numberOfTravellers: number;
  /** Instead of the device's own space at the bottom. */
  paddingBottom?: number;
  /** Gets the code of the fare that was chosen. */
  onContinue: (priceType: string) => void;
};

/** The bar with the price and the way on. */
export function FlightDetailPriceSummarySection({
  outbound,
  inbound,
  price,
  legPrices,
  agencyFee,
  numberOfTravellers,
  paddingBottom,
  onContinue,
}: FlightDetailPriceSummarySectionProps) {
  const total = `${formatPriceFor(price, numberOfTravellers)} ${getLocalizedValueFor('app.flight.results.detail.price.summary.total')}`;
  return (
    <BottomBar style={[styles.bar, paddingBottom !== undefined && { paddingBottom }]}>
      <View style={styles.words}>
        <Text style={styles.text}>
          <Text style={styles.price}>{formatPriceFor(price, 1)}</Text>
          {` / ${getLocalizedValueFor('mobile_app.search.cards.hdp.price.person')}`}
        </Text>
        {agencyFee?.displayValue ? (
          <>
            <Text style={styles.text}>{total}</Text>
            <View style={styles.fee}>
              <Text style={[styles.text, styles.feeText]}>
                {getLocalizedWithPlaceHoldersValueFor(
                  'mobile_app.search.detail.flight.agencyCommissionPerPerson',
                  [agencyFee.displayValue],
                )}
              </Text>
              <AgencyFeeInfoButton
                outbound={outbound}
                inbound={inbound}
                legPrices={legPrices}
                totalPrice={price.displayValue}
                agencyFee={agencyFee}
                appScreen={FlightFunnelTrackingAppScreen.FlightDetails}
              />
            </View>
          </>
        ) : (
          <Text style={styles.text}>
            {total} ({getLocalizedValueFor('mobile_app.search.cards.includes_taxes')})
          </Text>
        )}
      </View>
      <CallToActionWithShadow
        title={getLocalizedValueFor('app.flight.results.detail.price.summary.continue')}
        testID="FlightDetailPriceSummarySectionContinuePressableTestID"
        onPress={() => onContinue(price.typeCode)}
      />
    </BottomBar>
  );
}

type SinglePriceProps = Pick<FlightDetailPriceSummarySectionProps, 'numberOfTravellers' | 'onContinue'> & {
  flight: CheckoutFlight;
};

/** The bar of an offer that is sold at the fare shown. */
export function FlightDetailSinglePriceElement({ flight, ...props }: SinglePriceProps) {
  return (
    <FlightDetailPriceSummarySection
      {...props}
      outbound={flight.outbound}
      inbound={flight.inbound}
      price={flight.priceToShow}
      legPrices={getLegPrices(flight)}
      agencyFee={flight.agencyCommission}
    />
  );
}

const { left } = FontAlignment;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing4x,
  },
  words: { flex: 1 },
  price: generateFontStyleWith(FontFamily.ubuntuBold, FontType.extraLarge, left, Color.gray800),
  text: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.extraSmall, left, Color.gray400),
  fee: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing },
  feeText: { flexShrink: 1 },
});
