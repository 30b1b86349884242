import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { listCardStyles } from '../../../ui/components/lists/listCardStyles';
import { TitleAndSubtitle } from '../../../ui/components/lists/TitleAndSubtitle';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

type Props = { title: string; subtitle?: string; children: ReactNode };

/** A card with a control under a title. */
export function FilterCard({ title, subtitle, children }: Props) {
  return (
    <View style={[listCardStyles.card, styles.card]}>
      <TitleAndSubtitle title={title} subtitle={subtitle} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: LayoutDimensions.spacing3x, padding: LayoutDimensions.spacing4x },
});
