import type { RangeItem } from '../../flightFilterVocabulary';
import { CardWithHourTimeSlider } from './CardWithHourTimeSlider';

type Props = { title: string; range: RangeItem; onChange: (range: RangeItem) => void };

const toHours = (minutes: number) => Math.floor(minutes / 60);

/** Chooses the longest duration in whole hours. The ends stand for the exact shortest and longest one. */
export function DurationCard({ title, range, onChange }: Props) {
  const { min, max } = range;
  const toMinutes = (hours: number) => {
    if (hours === toHours(max)) {
      return max;
    }
    return hours === toHours(min) ? min : hours * 60;
  };
  return (
    <CardWithHourTimeSlider
      title={title}
      min={toHours(min)}
      max={toHours(max)}
      initialValue={toHours(range.value)}
      onSlidingComplete={(hours) => onChange({ min, max, value: toMinutes(hours) })}
    />
  );
}
