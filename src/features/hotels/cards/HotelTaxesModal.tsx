import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnalyticsTracker } from '../../../core/services/analytics/useAnalyticsTracker';
import { getLocalizedValueFor } from '../../../localization/localize';
import { HorizontalDivider } from '../../../ui/components/layout/HorizontalDivider';
import { DynamicModal } from '../../../ui/components/sheets/DynamicModal';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

type TrackedEvent = { eventName: string; eventParams: Record<string, unknown> };
export type TaxesModalTrackingProps = { mountEvent: TrackedEvent; closeEvent: TrackedEvent };

type HotelTaxesModalProps = {
  showModal: boolean;
  onClose: () => void;
  productLabel: string;
  price: string;
  taxes: string;
  trackingProps?: TaxesModalTrackingProps;
};

/** What the price includes, and what is paid at the hotel. */
export function HotelTaxesModal({
  showModal,
  onClose,
  productLabel,
  price,
  taxes,
  trackingProps,
}: HotelTaxesModalProps) {
  const analytics = useAnalyticsTracker();
  useEffect(() => {
    if (showModal && trackingProps) {
      void analytics.log(trackingProps.mountEvent.eventName, trackingProps.mountEvent.eventParams);
    }
  }, [analytics, showModal, trackingProps]);

  const close = () => {
    onClose();
    if (trackingProps) {
      void analytics.log(trackingProps.closeEvent.eventName, trackingProps.closeEvent.eventParams);
    }
  };
  return (
    <DynamicModal isVisible={showModal} style={styles.sheet} onClose={close}>
      <Text role="heading" style={styles.title}>
        {getLocalizedValueFor('mobile_app.search.cards.taxes_modal.title')}
      </Text>
      <Text style={styles.text}>
        {getLocalizedValueFor('mobile_app.search.cards.taxes_modal.description')}
      </Text>
      <HorizontalDivider style={styles.divider} />
      <Text style={styles.bold}>
        {getLocalizedValueFor('mobile_app.search.cards.taxes_modal.price_breakdown')}
      </Text>
      <View style={styles.row}>
        <Text style={styles.bold}>{productLabel}</Text>
        <Text style={styles.text}>{price}</Text>
      </View>
      <View style={styles.row}>
        <View style={styles.label}>
          <Text style={styles.bold}>
            {getLocalizedValueFor('mobile_app.search.cards.taxes_modal.taxes_fees')}
          </Text>
          <Text style={styles.text}>
            {getLocalizedValueFor('mobile_app.search.cards.taxes_modal.pay_property')}
          </Text>
        </View>
        <Text style={styles.text}>{taxes}</Text>
      </View>
    </DynamicModal>
  );
}

const { left, center } = FontAlignment;

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: LayoutDimensions.spacing4x, backgroundColor: Color.gray0 },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, center, Color.gray800),
    marginVertical: LayoutDimensions.spacing4x,
  },
  divider: { flexGrow: 0, marginVertical: LayoutDimensions.spacing4x },
  text: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, left, Color.gray800),
  bold: generateFontStyleWith(FontFamily.ubuntuBold, FontType.body2, left, Color.gray800),
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: LayoutDimensions.spacing4x,
    marginTop: LayoutDimensions.spacing3x,
  },
  label: { flexDirection: 'row', flexWrap: 'wrap', flexShrink: 1, gap: LayoutDimensions.spacing },
});
