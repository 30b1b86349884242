import { useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { Color } from '../../tokens/color';
import { SliderThumb, TOUCH_SIZE } from './SliderThumb';
import { moveByStops, moveThumb, type SliderScale, toPosition } from './sliderScale';
import { type SlidingListeners, THUMB_SIZE, useSliding } from './useSliding';

export type SliderTrackProps = SliderScale &
  SlidingListeners & {
    /** Of the thumbs, from left to right. */
    values: readonly number[];
    /** What each thumb sets, for screen readers. */
    labels: readonly string[];
    describeValue: (value: number) => string;
    /** The thumbs stay where they are. */
    disabled?: boolean;
    style?: StyleProp<ViewStyle>;
    testID?: string;
  };

/** What the sliders with one and with two thumbs have in common. */
export function SliderTrack({
  min,
  max,
  step,
  values,
  labels,
  describeValue,
  disabled = false,
  onChange,
  onComplete,
  style,
  testID = '',
}: SliderTrackProps) {
  const scale = { min, max, step };
  const { shownValues, trackLength, gesture } = useSliding(scale, values, { onChange, onComplete }, disabled);
  const range = useAnimatedStyle(() => {
    const shown = shownValues.get();
    const start = shown.length > 1 ? toPosition({ min, max, step }, shown[0], false) : 0;
    const end = toPosition({ min, max, step }, shown[shown.length - 1], true);
    return { left: `${100 * start}%`, right: `${100 * (1 - end)}%` };
  }, [min, max, step]);

  // Keys repeat faster than the values come back.
  const moved = useRef<number[] | null>(null);
  const move = (thumb: number, stops: number) => {
    const current = moved.current ?? values;
    moved.current = moveThumb(scale, current, thumb, moveByStops(scale, current[thumb], stops));
    onChange(moved.current);
  };
  const letGo = () => {
    if (moved.current) {
      onComplete(moved.current);
      moved.current = null;
    }
  };

  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <View style={[styles.area, style]}>
        <View style={styles.track} onLayout={({ nativeEvent }) => trackLength.set(nativeEvent.layout.width)}>
          <View style={styles.line} />
          <Animated.View style={[styles.line, styles.range, range]} />
          {values.map((value, thumb) => (
            <SliderThumb
              key={labels[thumb]}
              scale={scale}
              shownValues={shownValues}
              thumb={thumb}
              value={value}
              label={labels[thumb]}
              valueText={describeValue(value)}
              disabled={disabled}
              testID={`${testID}Thumb${thumb}`}
              onMove={(stops) => move(thumb, stops)}
              onLetGo={letGo}
            />
          ))}
        </View>
      </View>
    </GestureDetector>
  );
}

const LINE_HEIGHT = 4;

const styles = StyleSheet.create({
  // Reaches over both ends of the track, where the thumbs do too, and is higher than the slider looks.
  area: {
    marginHorizontal: -THUMB_SIZE / 2,
    marginVertical: (THUMB_SIZE - TOUCH_SIZE) / 2,
    paddingHorizontal: THUMB_SIZE / 2,
  },
  track: {
    justifyContent: 'center',
    height: TOUCH_SIZE,
  },
  line: {
    height: LINE_HEIGHT,
    borderRadius: LINE_HEIGHT / 2,
    backgroundColor: Color.gray100,
  },
  range: {
    position: 'absolute',
    backgroundColor: Color.primary400,
  },
});
