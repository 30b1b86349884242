import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { LinearGradient } from '../../../platform/LinearGradient';
import { Icon } from '../../../ui/components/icons/Icon';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import type { HotelPromotion } from './hotelCard';
import { getPromotionTimerStyle } from './promotionStyles';
import { usePromotionTimer } from './useCountdownTimer';

type PromotionTimerProps = {
  hotelPromotion: HotelPromotion;
  showIcon?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** How long a promotion lasts; its last day stands out. */
export function PromotionTimer({ hotelPromotion, showIcon = true, style }: PromotionTimerProps) {
  const { timerLabel, isLessThanTwentyFourHours } = usePromotionTimer(hotelPromotion.expirationTime);
  const look = getPromotionTimerStyle(hotelPromotion.promotionType);
  const lastDay = isLessThanTwentyFourHours ? look?.lastDay : undefined;
  return (
    <View
      style={[styles.row, lastDay && { backgroundColor: lastDay.background }, style]}
      testID="PromotionTimer"
    >
      {showIcon && look && (
        <LinearGradient colors={look.headerColors} start={LEFT} end={RIGHT} style={styles.header}>
          <Icon name={look.icon} size={26} color={Color.gray0} />
        </LinearGradient>
      )}
      <View style={styles.texts}>
        <Text style={[styles.title, lastDay && { color: lastDay.title }]}>
          {getLocalizedValueFor('mobile_app.flash_sales.timer.title')}
        </Text>
        <Text style={[styles.timer, lastDay && { color: lastDay.timer }]}>{timerLabel}</Text>
      </View>
    </View>
  );
}

const LEFT = { x: 0, y: 0.5 };
const RIGHT = { x: 1, y: 0.5 };
const LINE_HEIGHT = 14;
const { left } = FontAlignment;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    borderRadius: 6,
    backgroundColor: Color.gray1000,
  },
  header: { width: 44, height: 34, alignItems: 'center', justifyContent: 'center' },
  texts: { paddingHorizontal: LayoutDimensions.spacing2x, paddingVertical: LayoutDimensions.spacingHalf },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.extraSmall, left, Color.gray0),
    lineHeight: LINE_HEIGHT,
  },
  timer: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.extraSmall, left, Color.gray0),
    lineHeight: LINE_HEIGHT,
  },
});
