import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color } from '../../ui/tokens/color';
import { BrandLogo } from './BrandLogo';

/** Fills the screen with the brand's colour, and its logo in the middle above the content. */
export function BrandBackground({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) {
  return (
    <View style={[styles.background, style]}>
      <BrandLogo />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  background: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.primary400,
  },
});
