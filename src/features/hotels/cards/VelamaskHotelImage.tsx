import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '../../../ui/components/icons/Icon';
import { Landscape } from '../../../ui/components/illustrations/Landscape';
import { Color } from '../../../ui/tokens/color';

export const VelamaskHotelImageSize = { Regular: 'Regular', Big: 'Big' } as const;
export type VelamaskHotelImageSize = (typeof VelamaskHotelImageSize)[keyof typeof VelamaskHotelImageSize];

const maskSizes: Readonly<Record<VelamaskHotelImageSize, number>> = { Regular: 48, Big: 80 };

export type VelamaskHotelImageProps = { imageSize: VelamaskHotelImageSize; style?: StyleProp<ViewStyle> };

/** Stands for the photos of a secret hotel, which would give it away. */
export function VelamaskHotelImage({ imageSize, style }: VelamaskHotelImageProps) {
  return (
    <View style={style}>
      <Landscape name="secretHotel" style={StyleSheet.absoluteFill} />
      <View style={[StyleSheet.absoluteFill, styles.centred]}>
        <Icon name="velaMask" size={maskSizes[imageSize]} color={Color.gray0} />
      </View>
    </View>
  );
}

/** Dims the picture of a secret hotel. */
export function VelamaskHotelOverlay({ style }: { style?: StyleProp<ViewStyle> }) {
  return <View style={[StyleSheet.absoluteFill, styles.overlay, style]} />;
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  overlay: { pointerEvents: 'none', backgroundColor: Color.velamask_hotel, opacity: 0.16 },
});
