import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { CallToActionWithShadow } from '../../../ui/components/buttons/CallToActionWithShadow';
import { AnimatedIllustration } from '../../../ui/components/illustrations/AnimatedIllustration';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

/** Stands where the next trips would be. With an action it offers a way to one. */
export function EmptyListPlaceholder({ onPress }: { onPress?: () => void }) {
  return (
    <View style={styles.column}>
      <AnimatedIllustration name="boat" style={styles.animation} />
      <Text role="heading" style={styles.title}>
        {getLocalizedValueFor('mobile_app.bookings.trip.empty.title')}
      </Text>
      <Text style={styles.text}>{getLocalizedValueFor('mobile_app.bookings.trip.empty.snippet')}</Text>
      {onPress && (
        <CallToActionWithShadow
          title={getLocalizedValueFor('mobile_app.bookings.trip.empty.cta.title')}
          onPress={onPress}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: {
    alignItems: 'center',
    gap: LayoutDimensions.spacing2x,
    paddingTop: LayoutDimensions.spacing8x,
    paddingHorizontal: LayoutDimensions.spacing8x,
  },
  animation: { width: '40%', minWidth: 120, minHeight: 120 },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, FontAlignment.center, Color.gray800),
  text: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, FontAlignment.center, Color.gray400),
});
