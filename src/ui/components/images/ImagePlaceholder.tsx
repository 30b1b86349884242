import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color } from '../../tokens/color';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/icons';

const LARGEST_ICON = 40;
const SMALLEST_PANEL = 32;

/** The icon that stands in for a picture: on a grey panel for photos, alone where the picture itself is a small icon. */
export function ImagePlaceholder({ name, frameStyle }: { name: IconName; frameStyle: StyleProp<ViewStyle> }) {
  const { width, height, backgroundColor = Color.gray50 } = StyleSheet.flatten(frameStyle) ?? {};
  const shortSide = Math.min(...[width, height].filter((side) => typeof side === 'number'));
  const isPanel = shortSide >= SMALLEST_PANEL;
  return (
    <View style={[StyleSheet.absoluteFill, styles.centred, isPanel && { backgroundColor }]}>
      <Icon name={name} size={isPanel ? Math.min(shortSide / 2, LARGEST_ICON) : shortSide} />
    </View>
  );
}

const styles = StyleSheet.create({
  centred: {
    alignItems: 'center',
    justifyContent: 'center',
  },
});
