import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor, getLocalizedWithPlaceHoldersValueFor } from '../../../localization/localize';
import { HorizontalDivider } from '../../../ui/components/layout/HorizontalDivider';
import { DynamicModal } from '../../../ui/components/sheets/DynamicModal';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import type { FlightOfferAgencyCommission } from '../flightRecords';
import type { LegPrice } from './getLegPrices';

type FlightPriceBreakdownModalProps = {
  legPrices: readonly LegPrice[];
  /** Of one passenger, like all prices here. */
  totalPrice: string;
  agencyFee?: FlightOfferAgencyCommission;
  isVisible: boolean;
  onClose: () => void;
};

/** What the price of a trip with two airlines is made of. */
export function FlightPriceBreakdownModal({
  legPrices,
  totalPrice,
  agencyFee,
  isVisible,
  onClose,
}: FlightPriceBreakdownModalProps) {
  return (
    <DynamicModal isVisible={isVisible} style={styles.sheet} onClose={onClose}>
      <View style={styles.content}>
        <Text role="heading" style={styles.title}>
          {getLocalizedValueFor('mobile_app.search.modal.breakdown.priceDetails')}
        </Text>
        <Text style={styles.text}>
          {getLocalizedValueFor('mobile_app.search.modal.breakdown.agencyFeeIncluded')}
        </Text>
        {legPrices.map(({ airline, price }, index) => (
          <Row
            // biome-ignore lint/suspicious/noArrayIndexKey: the first row is the way there, the second the way back
            key={index}
            label={getLocalizedWithPlaceHoldersValueFor('mobile_app.search.modal.breakdown.airlineFlight', [
              airline,
            ])}
            price={price}
          />
        ))}
        <HorizontalDivider />
        <Row
          isTotal
          label={getLocalizedValueFor('mobile_app.search.modal.breakdown.totalPrice')}
          price={totalPrice}
        />
        {agencyFee?.displayValue ? (
          <Text style={styles.fee}>
            {getLocalizedWithPlaceHoldersValueFor('mobile_app.search.cards.flight.agencyCommission', [
              agencyFee.displayValue,
            ])}
          </Text>
        ) : null}
      </View>
    </DynamicModal>
  );
}

function Row({ label, price, isTotal = false }: { label: string; price: string; isTotal?: boolean }) {
  return (
    <View style={styles.row}>
      <Text style={[isTotal ? styles.total : styles.text, styles.label]}>{label}</Text>
      <Text style={isTotal ? styles.total : styles.text}>
        {getLocalizedWithPlaceHoldersValueFor('mobile_app.search.price.perperson.short', [price])}
      </Text>
    </View>
  );
}

const { ubuntuRegular, ubuntuBold } = FontFamily;
const { left, right, center } = FontAlignment;

const styles = StyleSheet.create({
  sheet: { backgroundColor: Color.gray0 },
  content: {
    gap: LayoutDimensions.spacing3x,
    paddingTop: LayoutDimensions.spacing2x,
    paddingHorizontal: LayoutDimensions.spacing6x,
  },
  title: generateFontStyleWith(ubuntuBold, FontType.title2, center, Color.gray800),
  text: generateFontStyleWith(ubuntuRegular, FontType.body1, left, Color.gray800),
  row: { flexDirection: 'row', gap: LayoutDimensions.spacing4x },
  label: { flex: 1 },
  total: generateFontStyleWith(ubuntuBold, FontType.title3, left, Color.gray800),
  fee: generateFontStyleWith(ubuntuRegular, FontType.small, right, Color.gray400),
});
