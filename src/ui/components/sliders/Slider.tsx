import { SliderTrack, type SliderTrackProps } from './SliderTrack';

type SliderProps = Pick<SliderTrackProps, 'min' | 'max' | 'step' | 'describeValue' | 'style' | 'testID'> & {
  value: number;
  /** What it sets. */
  'aria-label': string;
  /** Called while the thumb moves: the owner keeps the value. */
  onChange: (value: number) => void;
  /** Called once the thumb is let go. */
  onComplete: (value: number) => void;
};

/** Chooses a value between two ends, both of which can be reached exactly. */
export function Slider({ value, 'aria-label': label, onChange, onComplete, ...props }: SliderProps) {
  return (
    <SliderTrack
      {...props}
      values={[value]}
      labels={[label]}
      onChange={([changed]) => onChange(changed)}
      onComplete={([chosen]) => onComplete(chosen)}
    />
  );
}
