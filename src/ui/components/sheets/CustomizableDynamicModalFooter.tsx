import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LayoutDimensions } from '../../tokens/layoutDimensions';

export type CustomizableFooter = { content: ReactNode };

export function CustomizableDynamicModalFooter({ content }: CustomizableFooter) {
  return <View style={styles.footer}>{content}</View>;
}

const styles = StyleSheet.create({
  footer: {
    alignSelf: 'stretch',
    paddingTop: LayoutDimensions.spacing6x,
  },
});
