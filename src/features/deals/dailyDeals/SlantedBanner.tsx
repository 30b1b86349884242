import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Polygon } from 'react-native-svg';

type Size = { width: number; height: number };
type Corner = readonly [x: number, y: number];

export type SlantedBannerProps = {
  color: string;
  /** The outline around the measured content. */
  getCorners: (content: Size) => readonly Corner[];
  /** How far the outline reaches beyond the content. */
  overhang?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Texts on a strip that looks cut by hand. It grows with them in every language. */
export function SlantedBanner({ color, getCorners, overhang = 0, style, children }: SlantedBannerProps) {
  const [size, setSize] = useState<Size>();
  return (
    <View
      style={[styles.row, style]}
      onLayout={({ nativeEvent: { layout } }) => {
        const [width, height] = [Math.round(layout.width), Math.round(layout.height)];
        setSize((known) => (known?.width === width && known.height === height ? known : { width, height }));
      }}
    >
      {size && (
        <Svg width={size.width + overhang} height={size.height} style={styles.outline}>
          <Polygon points={getCorners(size).join(' ')} fill={color} />
        </Svg>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
  // Below icons, too, which browsers draw under everything that has a place of its own.
  outline: { position: 'absolute', zIndex: -1, top: 0, left: 0 },
});
