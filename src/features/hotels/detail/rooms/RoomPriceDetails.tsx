import { StyleSheet, View } from 'react-native';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { HotelCardPromotions } from '../../cards/HotelCardPromotions';
import { HotelPriceDetails } from '../../cards/HotelPriceDetails';
import { HotelPriceFooter, type HotelPriceFooterProps } from '../../cards/HotelPriceFooter';
import type { RoomMealPlan } from '../../hotelDetailRecords';
import { getRoomCardPriceTexts } from '../rules/roomPrices';
import { DiscountBadge } from './DiscountBadge';

const PRODUCT_LABEL = 'Hotel';

export type RoomPriceDetailsProps = Pick<
  HotelPriceFooterProps,
  'onTaxInfoPress' | 'taxesModalTrackingProps'
> & {
  /** The chosen rate. */
  mealPlan: RoomMealPlan;
  nights: number;
  rooms: number;
  travellers: number;
};

/** What the chosen rate costs: a night, the whole stay, and what is paid at the hotel. */
export function RoomPriceDetails({
  mealPlan: { priceInfo },
  nights,
  rooms,
  travellers,
  onTaxInfoPress,
  taxesModalTrackingProps,
}: RoomPriceDetailsProps) {
  const { savings, excludedCharges } = priceInfo;
  const { savingsType, discountPercentage } = savings;
  const { groupedPriceText, totalPriceDisplayText } = getRoomCardPriceTexts({
    price: priceInfo.totalPriceDiscountedWithoutDecimals,
    nights,
    rooms,
    travellers,
    isPerPerson: false,
  });
  return (
    <View style={styles.column}>
      <HotelCardPromotions promotions={savingsType ? [{ promotionType: savingsType }] : []} />
      <HotelPriceDetails
        productLabel=""
        mainPromotionType={savingsType}
        strikethroughPriceText={
          <DiscountBadge promotionType={savingsType} discountPercentage={discountPercentage} />
        }
        strikethroughPrice={
          discountPercentage === 0 ? undefined : priceInfo.pricePerNightAndRoomWithoutDecimals
        }
        price={priceInfo.pricePerNightAndRoomDiscountedWithoutDecimals}
        priceText={groupedPriceText}
        totalPriceDisplayText={totalPriceDisplayText}
      />
      <HotelPriceFooter
        productLabel={PRODUCT_LABEL}
        price={priceInfo.totalPriceDiscountedWithDecimals}
        ageMinutes={0}
        taxes={excludedCharges?.amountWithoutDecimals}
        taxesWithDecimals={excludedCharges?.amountWithDecimals}
        areTaxesIncluded={priceInfo.excludedChargesIncluded}
        onTaxInfoPress={onTaxInfoPress}
        taxesModalTrackingProps={taxesModalTrackingProps}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'flex-end', gap: LayoutDimensions.spacing },
});
