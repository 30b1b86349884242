import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Icon } from '../../../ui/components/icons/Icon';
import type { IconName } from '../../../ui/components/icons/icons';
import { DynamicModal } from '../../../ui/components/sheets/DynamicModal';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { DealsBackground } from './DealsBackground';
import { getDealsHubModalLayoutConfigs } from './dealsHubLayouts';

type Props = { isVisible: boolean; showCorvantaDeals: boolean; onDismiss: () => void };

/** What makes these deals special. */
export function FlashSalesInfoModal({ isVisible, showCorvantaDeals, onDismiss }: Props) {
  const { backgroundColor, backgroundImage, logo, logoTitle, title, perks } =
    getDealsHubModalLayoutConfigs(showCorvantaDeals);
  return (
    <DynamicModal isVisible={isVisible} style={styles.sheet} onClose={onDismiss}>
      <View style={{ paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() }}>
        <View style={styles.banner}>
          <DealsBackground name={backgroundImage} color={backgroundColor} />
          {logoTitle ? (
            <View style={styles.brand}>
              <Icon name={logo} size={40} color={Color.gray0} />
              <Text style={styles.logoTitle}>{getLocalizedValueFor(logoTitle)}</Text>
            </View>
          ) : (
            <FlashSalesLogo />
          )}
        </View>
        <Text role="heading" style={styles.title}>
          {getLocalizedValueFor(title)}
        </Text>
        {perks.map((perk) => (
          <FlashSalesPerksItem
            key={perk.title}
            image={perk.image}
            title={getLocalizedValueFor(perk.title)}
            subtitle={getLocalizedValueFor(perk.subtitle)}
          />
        ))}
      </View>
    </DynamicModal>
  );
}

/** A mark whose words aren't translated. */
const FlashSalesLogo = () => (
  <View aria-label="Flash Sales" role="img" style={styles.logo}>
    <Text style={styles.logoWord}>FLASH</Text>
    <Icon name="flashSale" size={36} color={Color.flash_sales_primary} />
    <Text style={styles.logoWord}>SALES</Text>
  </View>
);

type PerkProps = { image: IconName; title: string; subtitle: string };

export const FlashSalesPerksItem = ({ image, title, subtitle }: PerkProps) => (
  <View style={styles.perk} testID="FlashSalesPerk">
    <View style={styles.perkImage}>
      <Icon name={image} color={Color.primary400} />
    </View>
    <View style={styles.perkTexts}>
      <Text style={styles.perkTitle}>{title}</Text>
      <Text style={styles.perkSubtitle}>{subtitle}</Text>
    </View>
  </View>
);

const { left, center } = FontAlignment;

const styles = StyleSheet.create({
  sheet: { paddingTop: LayoutDimensions.spacing2x, backgroundColor: Color.gray0 },
  banner: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    height: 96,
    borderRadius: LayoutDimensions.spacing4x,
  },
  brand: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing3x },
  logoTitle: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title1, center, Color.gray0),
  logo: { flexDirection: 'row', alignItems: 'center', transform: [{ skewX: '-8deg' }] },
  logoWord: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title1, center, Color.gray0),
    letterSpacing: 1,
  },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title1, left, Color.gray800),
    marginTop: LayoutDimensions.spacing6x,
    marginBottom: LayoutDimensions.spacing3x,
  },
  perk: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing2x,
    marginVertical: LayoutDimensions.spacing3x,
  },
  perkImage: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    borderRadius: 24,
    backgroundColor: Color.primary50,
  },
  perkTexts: { flex: 1 },
  perkTitle: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title2, left, Color.gray800),
  perkSubtitle: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, left, Color.gray400),
});
