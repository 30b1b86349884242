import { useEffect, useMemo, useRef } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { chooseThumb, moveThumb, type SliderScale, toPosition, toValue } from './sliderScale';

export const THUMB_SIZE = 24;
const DRAG_START = 5;
/** A finger that goes up or down scrolls what lies around the slider. */
const SCROLL_START = 8;
const SETTLING = { duration: 150 };

export type SlidingListeners = {
  /** Called while a thumb moves. */
  onChange: (values: number[]) => void;
  /** Called once it is let go. */
  onComplete: (values: number[]) => void;
};

/**
 * Lets the thumbs follow the finger without waiting for the script thread. The touched area reaches half a thumb over
 * both ends of the track.
 */
export function useSliding(
  { min, max, step }: SliderScale,
  values: readonly number[],
  listeners: SlidingListeners,
  disabled: boolean,
) {
  const shownValues = useSharedValue(values);
  const trackLength = useSharedValue(1);
  const touch = useSharedValue(0);
  const hold = useSharedValue({ thumb: 0, distance: 0 });

  const latest = useRef(listeners);
  const isSliding = useRef(false);
  useEffect(() => {
    latest.current = listeners;
  });

  const [first, second] = values;
  useEffect(() => {
    // What comes while a finger holds a thumb is the echo of its own moves.
    if (!isSliding.current) {
      shownValues.set(withTiming(second === undefined ? [first] : [first, second], SETTLING));
    }
  }, [first, second, shownValues]);

  const gesture = useMemo(() => {
    const scale = { min, max, step };
    const change = (next: number[]) => {
      isSliding.current = true;
      latest.current.onChange(next);
    };
    const complete = (next: readonly number[]) => {
      isSliding.current = false;
      latest.current.onComplete([...next]);
    };

    const toTrack = (x: number) => {
      'worklet';
      return (x - THUMB_SIZE / 2) / trackLength.get();
    };
    const take = (direction: number, isDragged: boolean) => {
      'worklet';
      const shown = shownValues.get();
      const size = THUMB_SIZE / trackLength.get();
      const thumb = chooseThumb(scale, shown, touch.get(), direction, size);
      const distance = toPosition(scale, shown[thumb], thumb === shown.length - 1) - touch.get();
      // A thumb that is dragged stays under the finger as it was touched; a touch beside it calls it there.
      hold.set({ thumb, distance: isDragged && Math.abs(distance) < size ? distance : 0 });
    };
    const moveTo = (position: number) => {
      'worklet';
      const { thumb, distance } = hold.get();
      const shown = shownValues.get();
      const next = moveThumb(scale, shown, thumb, toValue(scale, position + distance));
      if (next[thumb] !== shown[thumb]) {
        shownValues.set(next);
        scheduleOnRN(change, next);
      }
    };

    const drag = Gesture.Pan()
      .enabled(!disabled)
      .activeOffsetX([-DRAG_START, DRAG_START])
      .failOffsetY([-SCROLL_START, SCROLL_START])
      .onBegin(({ x }) => touch.set(toTrack(x)))
      .onStart(({ x }) => take(toTrack(x) - touch.get(), true))
      .onUpdate(({ x }) => moveTo(toTrack(x)))
      .onEnd(() => scheduleOnRN(complete, shownValues.get()));
    const tap = Gesture.Tap()
      .enabled(!disabled)
      .onEnd(({ x }) => {
        touch.set(toTrack(x));
        take(touch.get() - 0.5, false);
        moveTo(touch.get());
        scheduleOnRN(complete, shownValues.get());
      });
    return Gesture.Exclusive(drag, tap);
  }, [disabled, hold, max, min, shownValues, step, touch, trackLength]);

  return { shownValues, trackLength, gesture };
}
