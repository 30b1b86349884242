/*
 * Shows a titled card with a slider in hours. The value moves here while sliding, and the parent
 * gets it when the slide is complete.
 */
import { View } from 'react-native';
import { Slider } from '../../../../ui/components/sliders/Slider';
import { useOwnValue } from '../../../../ui/utilities/useOwnValue';
import { FilterCard } from '../FilterCard';
import { SliderLabels } from '../SliderLabels';

/** Everything in whole hours. */
type CardWithHourTimeSliderProps = {
  title: string;
  min: number;
  max: number;
  /**
   * Where the slider stands at first, in hours between min and max.
   */
  initialValue: number;
  onSlidingComplete: (hours: number) => void;
};

const describeHours = (hours: number) => `${hours}h`;

export function CardWithHourTimeSlider({
  title,
  min,
  max,
  initialValue,
  onSlidingComplete,
}: CardWithHourTimeSliderProps) {
  // Drives the thumb and the upper label together. From 1 to 21 hours with 20 chosen, the labels
  // read 1h and 20h, not 21h.
  const [value, setValue] = useOwnValue(initialValue);
  return (
    <FilterCard title={title}>
      <View>
        <SliderLabels lower={describeHours(min)} upper={describeHours(value)} />
        <Slider
          aria-label={title}
          min={min}
          max={max}
          step={1}
          value={value}
          describeValue={describeHours}
          onChange={setValue}
          onComplete={onSlidingComplete}
        />
      </View>
    </FilterCard>
  );
}
