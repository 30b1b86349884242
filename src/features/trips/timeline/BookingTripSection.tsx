import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../ui/components/icons/Icon';
import type { IconName } from '../../../ui/components/icons/icons';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

type BookingTripSectionProps = {
  title: string;
  iconSource?: IconName;
  subtitle?: string;
  children?: ReactNode;
};

/** The titled frame of everything that belongs to a trip. */
export function BookingTripSection({ title, iconSource, subtitle, children }: BookingTripSectionProps) {
  return (
    <View style={styles.section}>
      <View style={styles.titleLine}>
        {iconSource && <Icon name={iconSource} color={Color.gray800} />}
        <Text role="heading" aria-level={2} style={styles.title}>
          {title}
        </Text>
      </View>
      {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginBottom: LayoutDimensions.spacing6x },
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing2x },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title2, FontAlignment.left, Color.gray800),
    flexShrink: 1,
  },
  subtitle: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, FontAlignment.left, Color.gray400),
    marginTop: LayoutDimensions.spacing,
  },
});
