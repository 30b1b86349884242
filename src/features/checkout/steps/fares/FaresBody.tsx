import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import type { CheckoutFare } from '../../cart/checkoutFare';
import { StepScrollView } from '../StepScrollView';
import { FaresPriceUpdateBanner } from './FaresPriceUpdateBanner';
import { FlightFareCard } from './FlightFareCard';

type FaresBodyProps = {
  fares: readonly CheckoutFare[] | undefined;
  selectedFare: CheckoutFare | undefined;
  flightPriceDifference: string | null;
  flightPriceIncreased: boolean;
  selectionError: boolean;
  onItemTap: (fare: CheckoutFare) => void;
};

export function FaresBody({
  fares = [],
  selectedFare,
  flightPriceDifference,
  flightPriceIncreased,
  selectionError,
  onItemTap,
}: FaresBodyProps) {
  return (
    <StepScrollView testID="FaresBody">
      <View style={styles.list}>
        {flightPriceDifference && (
          <FaresPriceUpdateBanner
            flightPriceDifference={flightPriceDifference}
            hasIncreased={flightPriceIncreased}
          />
        )}
        <Text role="heading" style={styles.title}>
          {getLocalizedValueFor('app.flight.checkout.fares.list.title')}
        </Text>
        {fares.map((fare) => (
          <FlightFareCard
            key={fare.externalId ?? fare.name}
            item={fare}
            // The one in the cart is a copy of the one in the list.
            selected={selectedFare !== undefined && fare.externalId === selectedFare.externalId}
            hasError={selectionError}
            onItemTap={onItemTap}
            testID={`FlightFare${fare.name}`}
          />
        ))}
      </View>
    </StepScrollView>
  );
}

const styles = StyleSheet.create({
  list: { gap: LayoutDimensions.spacing4x },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title2, FontAlignment.left, Color.gray800),
});
