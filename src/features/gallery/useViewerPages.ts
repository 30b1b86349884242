import { useCallback, useMemo, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { getTurnedPages, isClosingDrag, isVerticalDrag } from './viewerGesture';

const RETURN = { duration: 200 };
const TURN = { duration: 250 };

/**
 * Pages that go round: page -1 shows the last picture, the page after the last picture the first one. Only the shown
 * page and its neighbours exist.
 */
export function useViewerPages(numberOfImages: number, initialIndex: number, onClose: () => void) {
  const { width, height } = useWindowDimensions();
  const [page, setPage] = useState(initialIndex);
  // Counted in pages, so that it stays right when the phone is turned.
  const place = useSharedValue(initialIndex);
  const placeAtStart = useSharedValue(initialIndex);
  const offsetY = useSharedValue(0);
  const isVertical = useSharedValue(false);
  const isTurnable = numberOfImages > 1;

  const gesture = useMemo(
    () =>
      Gesture.Pan()
        .onStart((event) => {
          isVertical.set(isVerticalDrag(event));
          placeAtStart.set(place.get());
        })
        .onUpdate(({ translationX, translationY }) => {
          if (isVertical.get()) {
            offsetY.set(translationY);
          } else if (isTurnable) {
            place.set(placeAtStart.get() - translationX / width);
          }
        })
        .onEnd((event) => {
          if (isClosingDrag(event, height)) {
            scheduleOnRN(onClose);
            return;
          }
          offsetY.set(withTiming(0, RETURN));
          if (isTurnable) {
            const next = isVertical.get() ? page : page + getTurnedPages(event, width);
            place.set(withTiming(next, TURN));
            scheduleOnRN(setPage, next);
          }
        }),
    [height, isTurnable, isVertical, offsetY, onClose, page, place, placeAtStart, width],
  );

  const turn = useCallback(
    (pages: 1 | -1) => {
      if (isTurnable) {
        place.set(withTiming(page + pages, TURN));
        setPage(page + pages);
      }
    },
    [isTurnable, page, place],
  );

  const dragStyle = useAnimatedStyle(() => ({ transform: [{ translateY: offsetY.get() }] }));
  const placeStyle = useAnimatedStyle(() => ({ transform: [{ translateX: -place.get() * width }] }), [width]);

  const toImageIndex = (number: number) => ((number % numberOfImages) + numberOfImages) % numberOfImages;
  const pages = isTurnable ? [page - 1, page, page + 1] : [page];
  return {
    pages: pages.map((number) => ({ number, left: number * width, imageIndex: toImageIndex(number) })),
    currentIndex: toImageIndex(page),
    width,
    gesture,
    turn,
    dragStyle,
    placeStyle,
  };
}
