import { Children, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Color } from '../../tokens/color';
import { Device } from '../../tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { Text } from '../Text';

/** A grey screen that puts each of its children into a white card. */
export function TemplateCardScreen({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  const paddingHorizontal = Device.getHorizontalMarginValueBasedOnScreenSize();
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={styles.screen}
      contentContainerStyle={{
        paddingHorizontal,
        paddingTop: LayoutDimensions.spacing2x,
        paddingBottom: LayoutDimensions.spacing2x + bottom,
      }}
    >
      {Children.map(children, (child) =>
        isNothing(child) ? null : <View style={styles.card}>{wrap(child)}</View>,
      )}
    </ScrollView>
  );
}

const isNothing = (child: ReactNode) => (child ?? null) === null || typeof child === 'boolean';

const wrap = (child: ReactNode) =>
  typeof child === 'string' ? <Text style={styles.text}>{child}</Text> : child;

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    backgroundColor: Color.gray50,
  },
  card: {
    marginVertical: LayoutDimensions.spacing2x,
    paddingHorizontal: LayoutDimensions.spacing4x,
    borderRadius: 8,
    backgroundColor: Color.gray0,
  },
  text: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.left, Color.gray800),
    marginVertical: LayoutDimensions.spacing3x,
  },
});
