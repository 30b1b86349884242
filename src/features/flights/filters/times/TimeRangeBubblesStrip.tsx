import type { TimeRangeItem } from '../../flightFilterVocabulary';
import { FlightTimesFilterTimeRangeBubblesStrip } from './FlightTimesFilterTimeRangeBubblesStrip';
import { AviqorHourTimestampRangeValidator } from './timeOfDay';

const { isGreater, isLesser } = AviqorHourTimestampRangeValidator;

export type TimeRangeControlProps = {
  timeRange: TimeRangeItem;
  /** Called when the chosen times in the range have changed. */
  updateValues: () => void;
};

/** Chooses a part of the day, as far as flights leave then. */
export function TimeRangeBubblesStrip({ timeRange, updateValues }: TimeRangeControlProps) {
  const select = (from: string | null, to: string | null) => {
    timeRange.fromSelected = isLesser(from, timeRange.from) ? timeRange.from : from;
    timeRange.toSelected = isGreater(to, timeRange.to) ? timeRange.to : to;
    updateValues();
  };
  return <FlightTimesFilterTimeRangeBubblesStrip timeRangeItem={timeRange} onPress={select} />;
}
