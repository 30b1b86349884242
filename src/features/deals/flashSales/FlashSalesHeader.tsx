import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Icon } from '../../../ui/components/icons/Icon';
import { ShadowView } from '../../../ui/components/ShadowView';
import { Text } from '../../../ui/components/Text';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { ShadowType } from '../../../ui/tokens/shadows';
import { DealsBackground } from './DealsBackground';
import { getDealsHubModalLayoutConfigs, getDealsHubScreenLayoutConfigs } from './dealsHubLayouts';
import { FlashSalesCalendarChipContainer } from './FlashSalesCalendarChipContainer';
import { FlashSalesOriginChipContainer } from './FlashSalesOriginChipContainer';

type Props = { showCorvantaDeals: boolean; onInfoPress: () => void };

/** What the deals are, and where from and when they are searched. */
export function FlashSalesHeader({ showCorvantaDeals, onInfoPress }: Props) {
  const { top } = useSafeAreaInsets();
  const { backgroundColor, backgroundImage, logo, title, subtitle } =
    getDealsHubScreenLayoutConfigs(showCorvantaDeals);
  return (
    <ShadowView type={ShadowType.shadow10} borderless viewStyle={styles.header}>
      <DealsBackground name={backgroundImage} color={backgroundColor} />
      <View
        style={[
          styles.content,
          {
            paddingTop: top + LayoutDimensions.spacing3x,
            paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize(),
          },
        ]}
      >
        <View style={styles.row}>
          <Icon name={logo} size={LOGO_SIZE} color={Color.gray0} />
          <View style={styles.texts}>
            <View style={styles.titleRow}>
              <Text
                role="heading"
                aria-level={1}
                numberOfLines={1}
                style={styles.title}
                testID="FlashSalesTitle"
              >
                {getLocalizedValueFor(title)}
              </Text>
              <Touchable
                aria-label={getLocalizedValueFor(getDealsHubModalLayoutConfigs(showCorvantaDeals).title)}
                hitSlop={INFO_HIT_SLOP}
                testID="FlashSalesInfo"
                onPress={onInfoPress}
              >
                <Icon name="information" size={20} color={Color.gray0} />
              </Touchable>
            </View>
            <Text style={styles.subtitle}>{getLocalizedValueFor(subtitle)}</Text>
          </View>
        </View>
        <View style={styles.chips}>
          <FlashSalesOriginChipContainer />
          <FlashSalesCalendarChipContainer />
        </View>
      </View>
    </ShadowView>
  );
}

const LOGO_SIZE = 56;
const INFO_HIT_SLOP = 12;
const { left } = FontAlignment;

const styles = StyleSheet.create({
  header: { zIndex: 1, backgroundColor: Color.gray0 },
  content: {
    alignItems: 'center',
    gap: LayoutDimensions.spacing3x,
    paddingBottom: LayoutDimensions.spacing4x,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing2x, alignSelf: 'stretch' },
  texts: { flex: 1 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing2x },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title1, left, Color.gray0),
    flexShrink: 1,
  },
  subtitle: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, left, Color.gray0),
  chips: {
    flexDirection: 'row',
    // Narrow phones show both in full, one below the other.
    flexWrap: 'wrap',
    gap: LayoutDimensions.spacing2x,
    alignSelf: 'stretch',
    // Until the first search knows its departure and dates.
    minHeight: LayoutDimensions.spacing8x,
  },
});
