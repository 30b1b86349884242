import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { detailStyles } from './detailStyles';

/** The scrolling page of a booked extra service, headed by its dates. */
export function DetailsPage({ title, children }: { title: string; children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={styles.page}
      contentContainerStyle={{
        paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize(),
        paddingTop: LayoutDimensions.spacing5x,
        paddingBottom: LayoutDimensions.spacing5x + bottom,
      }}
    >
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {children}
    </ScrollView>
  );
}

/** A titled card. */
export function DetailsSection({ title, children }: { title: string; children: ReactNode }) {
  return (
    <>
      <SectionHeading>{title}</SectionHeading>
      <View style={detailStyles.card}>{children}</View>
    </>
  );
}

export const SectionHeading = ({ children }: { children: string }) => (
  <Text role="heading" aria-level={2} style={styles.heading}>
    {children}
  </Text>
);

const { left } = FontAlignment;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.gray50 },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title1, left, Color.gray800),
  heading: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title2, left, Color.gray800),
    marginTop: LayoutDimensions.spacing6x,
    marginBottom: LayoutDimensions.spacing3x,
  },
});
