import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { lowerCaseInSentence } from '../../../localization/lowerCaseInSentence';
import { CallToActionWithShadow } from '../../../ui/components/buttons/CallToActionWithShadow';
import { Icon } from '../../../ui/components/icons/Icon';
import { ShadowView } from '../../../ui/components/ShadowView';
import { Text } from '../../../ui/components/Text';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { ShadowType } from '../../../ui/tokens/shadows';
import type { PriceAmount } from '../../flights/flightFilterVocabulary';
import { formatPriceFor } from '../../flights/offer/formatPriceFor';

type FlightCartFooterProps = {
  bottomInset: number;
  /** Of one traveller. */
  price: PriceAmount;
  numberOfTravellers: number;
  onTripInfoTap: () => void;
  onContinue: () => void;
  loading: boolean;
};

/** What the trip costs, and the way on. */
export function FlightCartFooter({
  bottomInset,
  price,
  numberOfTravellers,
  onTripInfoTap,
  onContinue,
  loading,
}: FlightCartFooterProps) {
  const traveller = getLocalizedValueFor('app.general.traveller');
  const total = lowerCaseInSentence(getLocalizedValueFor('app.flight.results.detail.price.summary.total'));
  return (
    <ShadowView
      borderless
      type={ShadowType.shadow10reverted}
      viewStyle={[
        styles.bar,
        {
          paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize(),
          paddingBottom: bottomInset + LayoutDimensions.spacing4x,
        },
      ]}
    >
      <View pointerEvents="box-none" style={styles.chipPlace}>
        <ShadowView type={ShadowType.shadow6} borderRadius={CHIP_HEIGHT / 2} viewStyle={styles.chip}>
          <Touchable hitSlop={LayoutDimensions.spacing2x} style={styles.chipContent} onPress={onTripInfoTap}>
            <Text style={styles.chipText}>{getLocalizedValueFor('app.flight.checkout.trip_info.title')}</Text>
            <Icon name="show_more_up" size={CHIP_ICON_SIZE} color={Color.primary400} />
          </Touchable>
        </ShadowView>
      </View>
      <View style={styles.words}>
        <Text style={styles.text}>
          <Text style={styles.price}>{formatPriceFor(price, 1)}</Text>
          {` / ${traveller}`}
        </Text>
        <Text style={styles.text}>{`${formatPriceFor(price, numberOfTravellers)} ${total}`}</Text>
      </View>
      <CallToActionWithShadow
        title={getLocalizedValueFor('app.flight.results.detail.price.summary.continue')}
        loading={loading}
        containerStyle={styles.button}
        testID="FlightCartFooterContinue"
        onPress={onContinue}
      />
    </ShadowView>
  );
}

const CHIP_HEIGHT = 28;
const CHIP_ICON_SIZE = 16;
/** How far the chip stands out above the bar. */
export const FOOTER_OVERLAP = CHIP_HEIGHT / 2;

const { left } = FontAlignment;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing4x,
    paddingTop: FOOTER_OVERLAP + LayoutDimensions.spacing2x,
    backgroundColor: Color.gray0,
  },
  chipPlace: { position: 'absolute', top: -FOOTER_OVERLAP, left: 0, right: 0, alignItems: 'center' },
  chip: { backgroundColor: Color.gray0 },
  chipContent: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing,
    height: CHIP_HEIGHT - 2,
    paddingHorizontal: LayoutDimensions.spacing3x,
  },
  chipText: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.extraSmall, left, Color.primary400),
  words: { flex: 1 },
  price: generateFontStyleWith(FontFamily.ubuntuBold, FontType.extraLarge, left, Color.gray800),
  text: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.extraSmall, left, Color.gray400),
  button: { minWidth: 120 },
});
