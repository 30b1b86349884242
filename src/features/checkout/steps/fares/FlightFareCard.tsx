import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { Illustration } from '../../../../ui/components/illustrations/Illustration';
import type { IllustrationName } from '../../../../ui/components/illustrations/illustrations';
import { HighlightableCard } from '../../../../ui/components/layout/HighlightableCard';
import { RadioButton } from '../../../../ui/components/lists/RadioButton';
import { ShadowView } from '../../../../ui/components/ShadowView';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { ShadowType } from '../../../../ui/tokens/shadows';
import { type CheckoutFare, CheckoutFareRank } from '../../cart/checkoutFare';
import { FlightFareServicesFooter } from './FlightFareServicesFooter';

type FareProps = {
  item: CheckoutFare;
  hasError: boolean;
  selected: boolean;
  onItemTap: (fare: CheckoutFare) => void;
};

/** One way to buy the flight. */
export function FlightFareCard({ testID, ...fare }: FareProps & { testID: string }) {
  const { item, onItemTap } = fare;
  return (
    <HighlightableCard
      hasControls
      highlighted={item.isRecommended}
      icon="star"
      text={getLocalizedValueFor('app.flight.checkout.fares.recommendation')}
      testID={testID}
      onPress={() => onItemTap(item)}
    >
      <FlightFareView {...fare} />
    </HighlightableCard>
  );
}

const illustrations: Record<CheckoutFareRank, IllustrationName> = {
  [CheckoutFareRank.classic]: 'fareClassic',
  [CheckoutFareRank.flexible]: 'fareFlexible',
  [CheckoutFareRank.premium]: 'farePremium',
};

function FlightFareView({ item, hasError, selected, onItemTap }: FareProps) {
  const { name, totalPrice, rank } = item;
  return (
    <View style={styles.fare}>
      <ShadowView
        type={ShadowType.shadow6}
        borderRadius={RADIUS}
        viewStyle={[styles.header, selected && styles.selected, hasError && styles.error]}
      >
        <RadioButton
          selected={selected}
          aria-label={`${name}, ${totalPrice.displayValue}`}
          testID={name}
          onPress={() => onItemTap(item)}
        />
        <View style={styles.words}>
          <Text style={styles.name}>{name}</Text>
          <Text style={styles.price}>
            {`${totalPrice.displayValue} / ${getLocalizedValueFor('app.general.traveller')}`}
          </Text>
        </View>
        <Illustration name={illustrations[rank]} height={PICTURE_HEIGHT} />
      </ShadowView>
      <FlightFareServicesFooter item={item} />
    </View>
  );
}

const RADIUS = 8;
const PICTURE_HEIGHT = 48;
const { left } = FontAlignment;

const styles = StyleSheet.create({
  fare: { borderRadius: RADIUS, backgroundColor: Color.gray50 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing3x,
    padding: LayoutDimensions.spacing4x,
    backgroundColor: Color.gray0,
  },
  selected: { borderWidth: 1, borderColor: Color.primary400 },
  error: { borderWidth: 1, borderColor: Color.danger400 },
  words: { flex: 1 },
  name: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, left, Color.gray800),
  price: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, left, Color.gray800),
});
