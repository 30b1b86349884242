import { Platform, StyleSheet, View } from 'react-native';
import { GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getLocalizedValueFor } from '../../localization/localize';
import { Icon } from '../../ui/components/icons/Icon';
import { describePhoto } from '../../ui/components/images/describePhoto';
import {
  FastImageWithPlaceholder,
  FastImageWithPlaceholderType,
} from '../../ui/components/images/FastImageWithPlaceholder';
import { ImageCounter } from '../../ui/components/images/ImageCounter';
import { Touchable } from '../../ui/components/Touchable';
import { BasicStatusBarStyle } from '../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../ui/statusBar/useStatusBar';
import { Color } from '../../ui/tokens/color';
import { Device } from '../../ui/tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../ui/tokens/fonts';
import { LayoutDimensions } from '../../ui/tokens/layoutDimensions';
import type { GalleryImage } from './routes';
import { useViewerPages } from './useViewerPages';

type FullScreenImageProps = {
  images: readonly GalleryImage[];
  initialImageIndex: number;
  onClose: () => void;
};

/** One picture in full. A sideways swipe shows the next one, a downward swipe closes. */
export function FullScreenImage({ images, initialImageIndex, onClose }: FullScreenImageProps) {
  useStatusBar(BasicStatusBarStyle.light);
  const { top } = useSafeAreaInsets();
  const { pages, currentIndex, width, gesture, turn, dragStyle, placeStyle } = useViewerPages(
    images.length,
    initialImageIndex,
    onClose,
  );
  return (
    <GestureHandlerRootView style={styles.screen} {...(Platform.OS === 'web' && keyboardAccess(turn))}>
      <View style={[styles.header, { marginTop: getHeaderOffset(top) }]}>
        <Touchable
          aria-label={getLocalizedValueFor('app.general.close')}
          hitSlop={HIT_SLOP}
          onPress={onClose}
        >
          <Icon name="close" size={CLOSE_ICON_SIZE} color={Color.gray0} />
        </Touchable>
        <ImageCounter
          maxCount={images.length}
          currentImage={currentIndex}
          containerStyle={{ right: Device.getHorizontalMarginValueBasedOnScreenSize() }}
          textStyle={styles.counter}
        />
      </View>
      <GestureDetector gesture={gesture}>
        <Animated.View
          accessible
          accessibilityRole="adjustable"
          accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
          aria-label={describePhoto(currentIndex, images.length)}
          style={[StyleSheet.absoluteFill, dragStyle]}
          testID="FullScreenImagePages"
          onAccessibilityAction={({ nativeEvent }) => turn(nativeEvent.actionName === 'increment' ? 1 : -1)}
        >
          <Animated.View style={[StyleSheet.absoluteFill, placeStyle]}>
            {pages.map(({ number, left, imageIndex }) => (
              <View key={number} style={[styles.page, { left, width }]}>
                <FastImageWithPlaceholder
                  type={FastImageWithPlaceholderType.Card}
                  source={images[imageIndex]?.url}
                  contentFit="contain"
                  style={styles.picture}
                />
              </View>
            ))}
          </Animated.View>
        </Animated.View>
      </GestureDetector>
    </GestureHandlerRootView>
  );
}

/** Below the status bar, which lies over the viewer on Android. */
function getHeaderOffset(safeAreaTop: number): number {
  return Platform.OS === 'android' ? Math.max(safeAreaTop, LayoutDimensions.spacing12x) : safeAreaTop;
}

/** In the browser the arrow keys turn the pages. */
function keyboardAccess(turn: (pages: 1 | -1) => void) {
  return {
    // A click beside the buttons would else leave the keys without effect.
    tabIndex: -1 as const,
    onKeyDown: ({ key }: { key: string }) => {
      if (key === 'ArrowRight' || key === 'ArrowLeft') {
        turn(key === 'ArrowRight' ? 1 : -1);
      }
    },
  };
}

const CLOSE_ICON_SIZE = 18;
const HIT_SLOP = (LayoutDimensions.spacing11x - CLOSE_ICON_SIZE) / 2;

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    overflow: 'hidden',
    outlineStyle: 'solid',
    outlineWidth: 0,
    backgroundColor: Color.gray1000,
  },
  header: {
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: LayoutDimensions.spacing4x,
    paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize(),
  },
  counter: generateFontStyleWith(
    FontFamily.ubuntuRegular,
    FontType.normal,
    FontAlignment.center,
    Color.gray0,
  ),
  page: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    // A mouse would drag the picture out of the page instead of turning it.
    pointerEvents: 'none',
  },
  picture: {
    flex: 1,
    backgroundColor: Color.gray1000,
  },
});
