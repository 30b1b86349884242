import { SliderTrack, type SliderTrackProps } from './SliderTrack';

type Range = { lower: number; upper: number };

type RangeSliderProps = Pick<
  SliderTrackProps,
  'min' | 'max' | 'step' | 'describeValue' | 'disabled' | 'style' | 'testID'
> &
  Range & {
    /** What the two thumbs set. */
    labels: Readonly<Record<keyof Range, string>>;
    /** Called while a thumb moves: the owner keeps the range. */
    onChange: (range: Range) => void;
    /** Called once the thumb is let go. */
    onComplete: (range: Range) => void;
  };

/** Chooses a part of a range, whose ends can be reached exactly. */
export function RangeSlider({ lower, upper, labels, onChange, onComplete, ...props }: RangeSliderProps) {
  return (
    <SliderTrack
      {...props}
      values={[lower, upper]}
      labels={[labels.lower, labels.upper]}
      onChange={(values) => onChange(toRange(values))}
      onComplete={(values) => onComplete(toRange(values))}
    />
  );
}

const toRange = ([lower, upper]: readonly number[]): Range => ({ lower, upper });
