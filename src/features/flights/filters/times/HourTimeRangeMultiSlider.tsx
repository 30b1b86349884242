import { View } from 'react-native';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { RangeSlider } from '../../../../ui/components/sliders/RangeSlider';
import { useOwnValue } from '../../../../ui/utilities/useOwnValue';
import { SliderLabels } from '../SliderLabels';
import { getFormattedTime } from './timeOfDay';

const STEP = 5;

type Props = {
  /** What the times are for. */
  title: string;
  /** Minutes since midnight, like the others. */
  min: number;
  max: number;
  initialMin?: number;
  initialMax?: number;
  /** Gets times such as "06.15". */
  onSlidingComplete: (from: string, to: string) => void;
};

const describeTime = (minutes: number) => getFormattedTime(minutes, false);

export function HourTimeRangeMultiSlider({
  title,
  min,
  max,
  initialMin = min,
  initialMax = max,
  onSlidingComplete,
}: Props) {
  const [lower, setLower] = useOwnValue(initialMin);
  const [upper, setUpper] = useOwnValue(initialMax);
  return (
    <View>
      <SliderLabels
        lower={describeTime(lower)}
        upper={describeTime(upper)}
        lowerTestID="HourTimeRangeMultiSliderMinTestID"
        upperTestID="HourTimeRangeMultiSliderMaxTestID"
      />
      <RangeSlider
        labels={{
          lower: `${title}, ${getLocalizedValueFor('mobile_app.hdp.detail.checkin.from')}`,
          upper: `${title}, ${getLocalizedValueFor('mobile_app.hdp.detail.checkin.to')}`,
        }}
        min={min}
        max={max}
        step={STEP}
        lower={lower}
        upper={upper}
        describeValue={describeTime}
        onChange={(range) => {
          setLower(range.lower);
          setUpper(range.upper);
        }}
        onComplete={(range) =>
          onSlidingComplete(getFormattedTime(range.lower, true), getFormattedTime(range.upper, true))
        }
      />
    </View>
  );
}
