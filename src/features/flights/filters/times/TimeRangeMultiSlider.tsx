import { HourTimeRangeMultiSlider } from './HourTimeRangeMultiSlider';
import type { TimeRangeControlProps } from './TimeRangeBubblesStrip';
import { AviqorHourMinutesTimestampMinutesExtractor } from './timeOfDay';

const { getMinutes } = AviqorHourMinutesTimestampMinutesExtractor;
const getSelectedMinutes = (time: string | null) => (time === null ? undefined : getMinutes(time));

/** Chooses the earliest and the latest departure. The whole range is no choice. */
export function TimeRangeMultiSlider({
  title,
  timeRange,
  updateValues,
}: TimeRangeControlProps & { title: string }) {
  const { from, to, fromSelected, toSelected } = timeRange;
  const select = (lower: string, upper: string) => {
    const isChoice = lower !== from || upper !== to;
    timeRange.fromSelected = isChoice ? lower : null;
    timeRange.toSelected = isChoice ? upper : null;
    updateValues();
  };
  return (
    <HourTimeRangeMultiSlider
      title={title}
      min={getMinutes(from)}
      max={getMinutes(to)}
      initialMin={getSelectedMinutes(fromSelected)}
      initialMax={getSelectedMinutes(toSelected)}
      onSlidingComplete={select}
    />
  );
}
