import { View } from 'react-native';
import { Color } from '../../tokens/color';

type SeparatorProps = { height?: number; borderWidth?: number; color?: string };

export function Separator({
  height = 1,
  borderWidth = 1,
  color = Color.deprecated_grayLighter,
}: SeparatorProps) {
  return <View style={{ height, borderWidth, borderColor: color }} />;
}
