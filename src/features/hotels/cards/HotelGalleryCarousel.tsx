import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import {
  adaptCloudinaryImageToTargetSize,
  EcoCloudinaryConfiguration,
  TargetSizeType,
} from '../../../core/networking/images/adaptCloudinaryImageToTargetSize';
import { LinearGradient } from '../../../platform/LinearGradient';
import { AnimatedDottedPagination } from '../../../ui/components/carousel/AnimatedDottedPagination';
import { Carousel } from '../../../ui/components/carousel/Carousel';
import {
  FastImageWithPlaceholder,
  FastImageWithPlaceholderType,
} from '../../../ui/components/images/FastImageWithPlaceholder';
import { Color } from '../../../ui/tokens/color';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { getCardWidth, PHOTO_HEIGHT } from './cardSize';
import { VelamaskHotelImage, VelamaskHotelImageSize, VelamaskHotelOverlay } from './VelamaskHotelImage';

/** The shown photo and its neighbours. */
const PHOTOS_KEPT = 3;

export type HotelGalleryCarouselProps = { images: readonly string[]; isVelamaskHotel?: boolean };

/** The photos of a card. In a list that reuses its cards it needs a key, so that it begins at the first photo again. */
export const HotelGalleryCarousel = memo(function HotelGalleryCarousel({
  images,
  isVelamaskHotel = false,
}: HotelGalleryCarouselProps) {
  const scrollX = useSharedValue(0);
  const width = getCardWidth();
  return (
    <View style={styles.gallery}>
      <Carousel
        items={images}
        itemWidth={width}
        scrollX={scrollX}
        keyExtractor={getKey}
        renderItem={isVelamaskHotel ? renderSecret : renderPhoto}
        initialNumToRender={1}
        windowSize={PHOTOS_KEPT}
        spaceOnTransition={false}
      />
      <AnimatedDottedPagination
        numberOfItems={images.length}
        scrollX={scrollX}
        itemWidth={width}
        style={styles.dots}
      />
    </View>
  );
});

const getKey = (image: string, position: number) => `${position}${image}`;

const renderSecret = () => (
  <View style={styles.picture}>
    <VelamaskHotelImage imageSize={VelamaskHotelImageSize.Regular} style={styles.picture} />
    <VelamaskHotelOverlay />
  </View>
);

const renderPhoto = (image: string, position: number) => (
  <View style={styles.picture}>
    <FastImageWithPlaceholder
      type={FastImageWithPlaceholderType.Card}
      source={adaptCloudinaryImageToTargetSize(
        image,
        TargetSizeType.CARD,
        EcoCloudinaryConfiguration,
        // The others load once the traveller begins to turn the pages.
        position === 0,
      )}
      contentFit="cover"
      style={styles.picture}
    >
      <LinearGradient colors={SHADE} locations={SHADE_PLACES} style={styles.shade} />
    </FastImageWithPlaceholder>
  </View>
);

/** Under the white dots. */
const SHADE = ['transparent', 'transparent', Color.dark70] as const;
const SHADE_PLACES = [0, 0.7, 1] as const;

const styles = StyleSheet.create({
  gallery: {
    height: PHOTO_HEIGHT,
    overflow: 'hidden',
    borderTopLeftRadius: LayoutDimensions.spacing2x,
    borderTopRightRadius: LayoutDimensions.spacing2x,
    backgroundColor: Color.gray50,
  },
  picture: { width: '100%', height: PHOTO_HEIGHT },
  shade: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  dots: { position: 'absolute', bottom: LayoutDimensions.spacing3x, marginTop: 0, marginBottom: 0 },
});
