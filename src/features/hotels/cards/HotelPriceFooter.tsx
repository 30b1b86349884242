import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '../../../ui/components/icons/Icon';
import { Text } from '../../../ui/components/Text';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { HotelTaxesModal, type TaxesModalTrackingProps } from './HotelTaxesModal';
import { getTaxesLabelsInformation, useCachedTime } from './priceFooterTexts';

export type HotelPriceFooterProps = {
  productLabel: string;
  price: string;
  ageMinutes?: number;
  taxes?: string;
  /** For the sheet, where every cent counts. */
  taxesWithDecimals?: string;
  areTaxesIncluded?: boolean;
  onTaxInfoPress?: () => void;
  taxesModalTrackingProps?: TaxesModalTrackingProps;
  rowStyle?: StyleProp<ViewStyle>;
};

/** How old a price is, and what of it is paid at the hotel. */
export function HotelPriceFooter({
  productLabel,
  price,
  ageMinutes,
  taxes,
  taxesWithDecimals,
  areTaxesIncluded = false,
  onTaxInfoPress,
  taxesModalTrackingProps,
  rowStyle,
}: HotelPriceFooterProps) {
  const [isModalOpen, setIsModalOpen] = useState(false);
  const [wasModalOpen, setWasModalOpen] = useState(false);
  const cachedTime = useCachedTime(ageMinutes);
  const [included, dueLater, isVisible, isSeparatorVisible] = getTaxesLabelsInformation(
    cachedTime,
    taxes,
    areTaxesIncluded,
  );
  if (!isVisible) {
    return null;
  }
  const openModal = () => {
    onTaxInfoPress?.();
    setIsModalOpen(true);
    setWasModalOpen(true);
  };
  return (
    <View style={[styles.row, rowStyle]}>
      <Text style={styles.text}>
        {cachedTime}
        {isSeparatorVisible && ' | '}
        {included}
      </Text>
      {dueLater !== undefined && (
        <Touchable hitSlop={HIT_SLOP} style={styles.taxes} testID="TaxesInfo" onPress={openModal}>
          <Text style={styles.text}>{dueLater}</Text>
          <Icon name="information" size={16} color={Color.gray400} />
        </Touchable>
      )}
      {/* Hundreds of cards scroll by that nobody asks about. */}
      {wasModalOpen && Boolean(taxes) && (
        <HotelTaxesModal
          showModal={isModalOpen}
          productLabel={productLabel}
          price={price}
          taxes={taxesWithDecimals || taxes || ''}
          trackingProps={taxesModalTrackingProps}
          onClose={() => setIsModalOpen(false)}
        />
      )}
    </View>
  );
}

const HIT_SLOP = 20;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'flex-end' },
  text: generateFontStyleWith(
    FontFamily.ubuntuRegular,
    FontType.extraSmall,
    FontAlignment.right,
    Color.gray400,
  ),
  taxes: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing },
});
