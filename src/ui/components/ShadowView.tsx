import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { getShadowStyle, type ShadowType } from '../tokens/shadows';

type ShadowViewProps = {
  type: ShadowType;
  borderRadius?: number;
  /** Draws neither the border of the shadow preset nor `borderRadius`. */
  borderless?: boolean;
  marginsStyle?: StyleProp<ViewStyle>;
  viewStyle?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
};

export function ShadowView({
  type,
  borderRadius = 0,
  borderless = false,
  marginsStyle,
  viewStyle,
  testID,
  children,
}: ShadowViewProps) {
  const { borderWidth, borderColor, ...shadow } = getShadowStyle(type);
  return (
    <View
      testID={testID}
      style={[shadow, !borderless && { borderWidth, borderColor, borderRadius }, marginsStyle, viewStyle]}
    >
      {children}
    </View>
  );
}
