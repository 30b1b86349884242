import { Pressable, StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../../localization/localize';
import type { TranslationKey } from '../../../../localization/translationKey';
import { HeaderBackArrow } from '../../../../ui/components/header/HeaderBackArrow';
import { HeaderRightButton } from '../../../../ui/components/header/HeaderRightButton';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { CheckoutStep } from '../../store/checkoutStep';

const titles: Readonly<Partial<Record<CheckoutStep, TranslationKey>>> = {
  [CheckoutStep.contactInfo]: 'app.flight.checkout.travellers.contact_info',
  [CheckoutStep.travellers]: 'flights_app.trip_search.travellers',
  [CheckoutStep.fares]: 'app.flight.checkout.fares.title',
  [CheckoutStep.webview]: 'app.flight_funnel.checkout.title',
  [CheckoutStep.thankYouPage]: 'app.flight_funnel.checkout.title',
};

type Props = { currentCheckoutStep: CheckoutStep; onPress: () => void };

export function FlightCartHeaderTitleSection({ currentCheckoutStep, onPress }: Props) {
  const title = titles[currentCheckoutStep];
  const isDone = currentCheckoutStep === CheckoutStep.thankYouPage;
  return (
    <View style={styles.row}>
      {/* Wider than the arrow in it, which is what keyboards and screen readers find. */}
      <Pressable
        accessible={false}
        tabIndex={-1}
        style={styles.side}
        testID="FlightCartHeaderBack"
        onPress={onPress}
      >
        {!isDone && <HeaderBackArrow closeCallBack={onPress} />}
      </Pressable>
      <Text role="heading" aria-level={1} numberOfLines={1} style={styles.title}>
        {title && getLocalizedValueFor(title)}
      </Text>
      <View style={styles.side}>
        {isDone && (
          <HeaderRightButton
            text={getLocalizedValueFor('app.flight_funnel.checkout.done')}
            onPress={onPress}
          />
        )}
      </View>
    </View>
  );
}

const SIDE_WIDTH = 80;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 44 },
  side: { width: SIDE_WIDTH, height: '100%', justifyContent: 'center' },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, FontAlignment.center, Color.gray800),
    flex: 1,
  },
});
