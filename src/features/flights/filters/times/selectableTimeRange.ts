import { getLocalizedValueFor } from '../../../../localization/localize';
import type { TranslationKey } from '../../../../localization/translationKey';
import type { TimeRangeItem } from '../../flightFilterVocabulary';
import { AviqorHourTimestampRangeValidator } from './timeOfDay';

export enum SelectableTimeRangeType {
  morning = 0,
  afternoon = 1,
  evening = 2,
  night = 3,
}

/** A part of the day. */
export type SelectableTimeRange = {
  from: string;
  to: string;
  title: string;
  type: SelectableTimeRangeType;
  selected: boolean;
  /** Whether any flight leaves then. */
  available: boolean;
};

const { isValid } = AviqorHourTimestampRangeValidator;

const timeRanges: { type: SelectableTimeRangeType; from: string; to: string; titleKey: TranslationKey }[] = [
  {
    type: SelectableTimeRangeType.night,
    from: '00.00',
    to: '05.59',
    titleKey: 'app.flight.results.filters.times.night',
  },
  {
    type: SelectableTimeRangeType.morning,
    from: '06.00',
    to: '11.59',
    titleKey: 'app.flight.results.filters.times.morning',
  },
  {
    type: SelectableTimeRangeType.afternoon,
    from: '12.00',
    to: '15.59',
    titleKey: 'app.flight.results.filters.times.afternoon',
  },
  {
    type: SelectableTimeRangeType.evening,
    from: '16.00',
    to: '23.59',
    titleKey: 'app.flight.results.filters.times.evening',
  },
];

export function getSelectableTimeRanges(item: TimeRangeItem): SelectableTimeRange[] {
  const { fromSelected, toSelected } = item;
  return timeRanges.map(({ titleKey, ...range }) => ({
    ...range,
    title: getLocalizedValueFor(titleKey),
    available: isValid(item.from, item.to, range.from, range.to),
    selected: Boolean(fromSelected && toSelected && isValid(fromSelected, toSelected, range.from, range.to)),
  }));
}
