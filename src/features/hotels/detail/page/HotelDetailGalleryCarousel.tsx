import { useMemo, useState } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import {
  adaptCloudinaryImageToTargetSize,
  type TargetSizeType,
} from '../../../../core/networking/images/adaptCloudinaryImageToTargetSize';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { LinearGradient } from '../../../../platform/LinearGradient';
import { useTappingGestureWithAnimation } from '../../../../ui/components/buttons/useTappingGestureWithAnimation';
import { AnimatedDottedPagination } from '../../../../ui/components/carousel/AnimatedDottedPagination';
import { Carousel } from '../../../../ui/components/carousel/Carousel';
import { getActiveIndex } from '../../../../ui/components/carousel/getActiveIndex';
import { Color } from '../../../../ui/tokens/color';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { type VelamaskHotelImageSize, VelamaskHotelOverlay } from '../../cards/VelamaskHotelImage';
import { Counter, ShowAll } from './GalleryOverlays';
import { GalleryPicture, type Picture } from './GalleryPicture';

/** What a room without photos shows. */
export const ROOM_FALLBACK: readonly Picture[] = [{ landscape: 'room' }];

type HotelDetailGalleryCarouselProps = {
  gallery: readonly Picture[];
  targetSizeType: TargetSizeType;
  /** Of the complete gallery, which a tap opens. Below two there is nothing to open. */
  dynamicImageCount: number;
  imagesHeight: number;
  isVelamaskHotel: boolean;
  velaMaskHotelImageSize: VelamaskHotelImageSize;
  onPress: () => void;
  withRoundedCorners?: boolean;
  /** Keeps what lies over the upper edge readable. */
  withTopShadowOverlay?: boolean;
  /** When it is known beforehand; otherwise the pictures wait for the measure of their box. */
  initialWidth?: number;
  style?: StyleProp<ViewStyle>;
  showAllStyle?: StyleProp<ViewStyle>;
};

/** Some pictures of a hotel or a room to turn over; the last one leads to all of them. */
export function HotelDetailGalleryCarousel({
  gallery,
  targetSizeType,
  dynamicImageCount,
  imagesHeight,
  isVelamaskHotel,
  velaMaskHotelImageSize,
  onPress,
  withRoundedCorners = false,
  withTopShadowOverlay = false,
  initialWidth = 0,
  style,
  showAllStyle,
}: HotelDetailGalleryCarouselProps) {
  const count = gallery.length;
  const isDisabled = dynamicImageCount < 2;
  const [width, setWidth] = useState(initialWidth);
  const [currentIndex, setCurrentIndex] = useState(0);
  const scrollX = useSharedValue(0);
  const { tapGesture, tapGestureAnimationStyle } = useTappingGestureWithAnimation(onPress, isDisabled);
  const pictures = useMemo(
    () =>
      gallery.map((picture) =>
        typeof picture === 'string'
          ? (adaptCloudinaryImageToTargetSize(picture, targetSizeType) ?? picture)
          : picture,
      ),
    [gallery, targetSizeType],
  );

  useAnimatedReaction(
    () => getActiveIndex(scrollX.get(), width || 1, count),
    (index, previous) => {
      if (index !== previous) {
        scheduleOnRN(setCurrentIndex, index);
      }
    },
    [width, count],
  );

  const corners = withRoundedCorners && styles.rounded;
  const box = [{ width, height: imagesHeight }, corners];
  const isOnLastPage = currentIndex === count - 1;

  const renderPicture = (picture: Picture, index: number) => (
    <View style={[box, styles.page]}>
      <GalleryPicture
        picture={picture}
        secretImageSize={isVelamaskHotel ? velaMaskHotelImageSize : undefined}
        photoStyle={box}
      >
        {count > 1 && index === count - 1 && <View style={[StyleSheet.absoluteFill, styles.veil]} />}
      </GalleryPicture>
    </View>
  );

  return (
    <GestureDetector gesture={tapGesture} touchAction="auto">
      <Animated.View
        {...(isDisabled ? pictureArea : pressableArea(onPress, describeAll(dynamicImageCount)))}
        style={[styles.area, { height: imagesHeight }, corners, tapGestureAnimationStyle]}
        testID="HotelDetailGalleryCarousel"
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        {width > 0 && (
          // The button says what they are.
          <View aria-hidden>
            <Carousel
              items={pictures}
              itemWidth={width}
              scrollX={scrollX}
              renderItem={renderPicture}
              keyExtractor={(picture, index) => `${index}${typeof picture === 'string' ? picture : ''}`}
              spaceOnTransition={false}
              canBounceOnEdges={false}
              initialNumToRender={1}
              style={style}
            />
          </View>
        )}
        {isVelamaskHotel && <VelamaskHotelOverlay />}
        {!isOnLastPage && withTopShadowOverlay && (
          <LinearGradient colors={TOP_SHADE} locations={[0, 0.2]} style={styles.overlay} />
        )}
        {!isOnLastPage && (
          <LinearGradient colors={BOTTOM_SHADE} locations={[0.7, 1]} style={styles.overlay} />
        )}
        {!isDisabled && (
          <>
            <ShowAll
              scrollX={scrollX}
              width={width}
              pages={count}
              images={dynamicImageCount}
              style={showAllStyle}
            />
            <Counter
              scrollX={scrollX}
              width={width}
              pages={count}
              text={`${currentIndex + 1}/${dynamicImageCount}`}
            />
          </>
        )}
        <AnimatedDottedPagination
          numberOfItems={count}
          scrollX={scrollX}
          itemWidth={width || 1}
          style={styles.dots}
        />
      </Animated.View>
    </GestureDetector>
  );
}

const describeAll = (count: number) =>
  `${getLocalizedValueFor('mobile_app.hdp.detail.show_all_photos')} (${count})`;

/**
 * Browsers have an element of its own for a button. It is there from the start, or the photos would begin anew as soon
 * as there are more of them to open.
 */
const pictureArea = Platform.OS === 'web' && {
  role: 'button' as const,
  'aria-hidden': true,
  tabIndex: -1 as const,
};

/** Keyboards and screen readers know nothing of tap gestures. */
function pressableArea(onPress: () => void, label: string) {
  return {
    accessible: true,
    role: 'button' as const,
    'aria-label': label,
    onAccessibilityTap: onPress,
    ...(Platform.OS === 'web' && {
      tabIndex: 0 as const,
      onKeyDown: (event: { key: string; preventDefault: () => void }) => {
        if (event.key === 'Enter' || event.key === ' ') {
          event.preventDefault();
          onPress();
        }
      },
    }),
  };
}

const TOP_SHADE = [Color.dark70, 'transparent'] as const;
const BOTTOM_SHADE = ['transparent', Color.dark70] as const;
const RADIUS = LayoutDimensions.spacing2x;

const styles = StyleSheet.create({
  area: { width: '100%', overflow: 'hidden', backgroundColor: Color.gray50 },
  rounded: { borderRadius: RADIUS },
  page: { overflow: 'hidden' },
  veil: { backgroundColor: Color.hotel_detail_gallery_gradient },
  overlay: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  dots: { position: 'absolute', bottom: LayoutDimensions.spacing4x, marginTop: 0, marginBottom: 0 },
});
