import { memo, type RefObject, useDeferredValue, useEffect, useMemo, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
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

type HotelGalleryCarouselProps = { images: readonly string[]; isVelamaskHotel?: boolean };

/**
 * The photos of a card. Hundreds of them scroll by, so it is plainer than `Carousel`: until a finger lies on it, only the
 * first photo is there. Given the photos of another hotel, it begins at the first one again.
 */
export const HotelGalleryCarousel = memo(function HotelGalleryCarousel({
  images,
  isVelamaskHotel = false,
}: HotelGalleryCarouselProps) {
  const scrollView = useRef<ScrollView>(null);
  const width = getCardWidth();
  useMouseScroll(scrollView, width);
  const { shown, isTouched, touch, show } = usePosition(images, scrollView);

  const isNear = (position: number) => Math.abs(position - shown) <= (isTouched ? 1 : 0);
  const Picture = isVelamaskHotel ? SecretPicture : Photo;
  return (
    <View style={styles.gallery} onTouchStart={touch}>
      <ScrollView
        ref={scrollView}
        // The photos have no words, and the hotel's page shows them to the keyboard too.
        aria-hidden
        tabIndex={-1}
        horizontal
        pagingEnabled
        directionalLockEnabled
        nestedScrollEnabled
        scrollEnabled={images.length > 1}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={SCROLL_EVENT_INTERVAL}
        onScroll={({ nativeEvent }) => show(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {images.slice(0, isTouched ? undefined : UNTOUCHED_PAGES).map((image, position) => (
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

/** There has to be something to swipe to. */
const UNTOUCHED_PAGES = 2;

function usePosition(images: readonly string[], scrollView: RefObject<ScrollView | null>) {
  const start = { images, shown: 0, isTouched: false };
  const [stored, setPosition] = useState(start);
  // Of another hotel, when the list has reused the card.
  const position = stored.images === images ? stored : start;
  const wasTurned = position !== stored && stored.shown > 0;
  useEffect(() => {
    if (wasTurned) {
      scrollView.current?.scrollTo({ x: 0, animated: false });
    }
  }, [wasTurned, scrollView]);
  return {
    ...position,
    touch: () => position.isTouched || setPosition({ ...position, isTouched: true }),
    show: (shown: number) => {
      if (shown !== position.shown) {
        setPosition({ images, shown, isTouched: true });
      }
    },
  };
}

type PictureProps = { image: string; isFirst: boolean };

function SecretPicture(_props: PictureProps) {
  // It has many parts. Like a photo it comes after the texts.
  const isDrawn = useDeferredValue(true, false);
  return (
    <>
      {isDrawn && <VelamaskHotelImage imageSize={VelamaskHotelImageSize.Regular} style={styles.picture} />}
      <VelamaskHotelOverlay />
    </>
  );
}

function Photo({ image, isFirst }: PictureProps) {
  const source = useMemo(
    () => adaptCloudinaryImageToTargetSize(image, TargetSizeType.CARD, EcoCloudinaryConfiguration, isFirst),
    [image, isFirst],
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
