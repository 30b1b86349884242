import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Landscape } from '../../../ui/components/illustrations/Landscape';
import { Color } from '../../../ui/tokens/color';

/** Where the picture stands. One drawing fills both places. */
export const VelamaskHotelImageSize = { Regular: 'Regular', Big: 'Big' } as const;
export type VelamaskHotelImageSize = (typeof VelamaskHotelImageSize)[keyof typeof VelamaskHotelImageSize];

type VelamaskHotelImageProps = { imageSize: VelamaskHotelImageSize; style?: StyleProp<ImageStyle> };

/** Stands for the photos of a secret hotel, which would give it away. */
export function VelamaskHotelImage({ style }: VelamaskHotelImageProps) {
  return <Landscape name="secretHotel" style={style} />;
}

/** Dims the picture of a secret hotel. */
export function VelamaskHotelOverlay({ style }: { style?: StyleProp<ViewStyle> }) {
  return <View style={[StyleSheet.absoluteFill, styles.overlay, style]} />;
}

const styles = StyleSheet.create({
  overlay: { pointerEvents: 'none', backgroundColor: Color.velamask_hotel, opacity: 0.16 },
});
