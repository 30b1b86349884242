import { memo, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import {
  adaptCloudinaryImageToTargetSize,
  EcoCloudinaryConfiguration,
  TargetSizeType,
} from '../../../core/networking/images/adaptCloudinaryImageToTargetSize';
import { LinearGradient } from '../../../platform/LinearGradient';
import { useMouseScroll } from '../../../ui/components/gestures/useMouseScroll';
import {
  FastImageWithPlaceholder,
  FastImageWithPlaceholderType,
} from '../../../ui/components/images/FastImageWithPlaceholder';
import { Color } from '../../../ui/tokens/color';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { getCardWidth, PHOTO_HEIGHT } from './cardSize';
import { VelamaskHotelImage, VelamaskHotelImageSize, VelamaskHotelOverlay } from './VelamaskHotelImage';

const SCROLL_EVENT_INTERVAL = 50;

export type HotelGalleryCarouselProps = { images: readonly string[]; isVelamaskHotel?: boolean };

/**
 * The photos of a card. Hundreds of them scroll by, so it is plainer than `Carousel`: until a finger lies on it, only the
 * first photo is there. In a list that reuses its cards it needs a key, to begin at the first photo again.
 */
export const HotelGalleryCarousel = memo(function HotelGalleryCarousel({
  images,
  isVelamaskHotel = false,
}: HotelGalleryCarouselProps) {
  const scrollView = useRef<ScrollView>(null);
  const [shown, setShown] = useState(0);
  const [isTouched, setIsTouched] = useState(false);
  const width = getCardWidth();
  useMouseScroll(scrollView, width);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    setIsTouched(true);
    setShown(Math.round(nativeEvent.contentOffset.x / width));
  };
  const isNear = (position: number) => Math.abs(position - shown) <= (isTouched ? 1 : 0);
  const Picture = isVelamaskHotel ? SecretPicture : Photo;
  return (
    <View style={styles.gallery} onTouchStart={() => setIsTouched(true)}>
      <ScrollView
        ref={scrollView}
        horizontal
        pagingEnabled
        directionalLockEnabled
        nestedScrollEnabled
        scrollEnabled={images.length > 1}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={SCROLL_EVENT_INTERVAL}
        onScroll={follow}
      >
        {images.map((image, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a hotel may show a photo twice
          <View key={position} style={[styles.picture, { width }]}>
            {isNear(position) && <Picture image={image} isFirst={position === 0} />}
          </View>
        ))}
      </ScrollView>
      {images.length > 1 && (
        <View style={styles.dots}>
          {images.map((_image, position) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its position
            <View key={position} style={[styles.dot, position === shown && styles.activeDot]} />
          ))}
        </View>
      )}
    </View>
  );
});

type PictureProps = { image: string; isFirst: boolean };

function SecretPicture(_props: PictureProps) {
  return (
    <>
      <VelamaskHotelImage imageSize={VelamaskHotelImageSize.Regular} style={styles.picture} />
      <VelamaskHotelOverlay />
    </>
  );
}

function Photo({ image, isFirst }: PictureProps) {
  const [source] = useState(() =>
    adaptCloudinaryImageToTargetSize(image, TargetSizeType.CARD, EcoCloudinaryConfiguration, isFirst),
  );
  return (
    <FastImageWithPlaceholder
      type={FastImageWithPlaceholderType.Card}
      source={source}
      contentFit="cover"
      style={styles.picture}
    >
      <LinearGradient colors={SHADE} locations={SHADE_PLACES} style={styles.shade} />
    </FastImageWithPlaceholder>
  );
}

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
  dots: {
    position: 'absolute',
    bottom: LayoutDimensions.spacing3x,
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: LayoutDimensions.spacing2x,
    pointerEvents: 'none',
  },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: Color.gray0, opacity: 0.4 },
  activeDot: { opacity: 1, transform: [{ scale: 1.2 }] },
});
