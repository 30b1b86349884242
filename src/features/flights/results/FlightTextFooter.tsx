import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { AgencyFeeInfoButton } from '../detail/AgencyFeeInfoButton';
import type { LegPrice } from '../detail/getLegPrices';
import type { FlightOfferAgencyCommission, FlightOfferLeg, FlightOfferPrice } from '../flightRecords';
import { FlightFunnelTrackingAppScreen } from '../tracking/flightFunnelTrackingVocabulary';
import { describeAgencyFee } from './describeOffer';

type FlightTextFooterProps = {
  outbound: FlightOfferLeg;
  inbound?: FlightOfferLeg | null;
  price?: FlightOfferPrice;
  legPrices: readonly LegPrice[];
  agencyFee?: FlightOfferAgencyCommission;
  testID?: string;
};

/** The price of a card. */
export function FlightTextFooter({
  outbound,
  inbound,
  price,
  legPrices,
  agencyFee,
  testID = '',
}: FlightTextFooterProps) {
  return (
    <View style={styles.footer} testID={`${testID}FooterPrice`}>
      <Text style={styles.person}>
        <Text style={styles.price}>{price?.displayValueRounded}</Text>/
        {getLocalizedValueFor('mobile_app.search.cards.hdp.price.person')}
      </Text>
      {agencyFee?.displayValueRounded ? (
        <View style={styles.fee}>
          <Text style={styles.feeText} testID={`${testID}AgencyFee`}>
            {describeAgencyFee(agencyFee)}
          </Text>
          <AgencyFeeInfoButton
            outbound={outbound}
            inbound={inbound}
            legPrices={legPrices}
            totalPrice={price?.displayValue ?? ''}
            agencyFee={agencyFee}
            appScreen={FlightFunnelTrackingAppScreen.FlightResults}
          />
        </View>
      ) : null}
    </View>
  );
}

const { right } = FontAlignment;

const styles = StyleSheet.create({
  footer: {
    alignItems: 'flex-end',
    paddingVertical: LayoutDimensions.spacing3x,
    paddingHorizontal: LayoutDimensions.spacing4x,
    borderTopWidth: 1,
    borderTopColor: Color.gray100,
  },
  price: generateFontStyleWith(FontFamily.ubuntuBold, FontType.extraLarge, right, Color.primary400),
  person: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.small, right, Color.gray400, false),
  fee: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing },
  feeText: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.extraSmall, right, Color.gray400),
});
