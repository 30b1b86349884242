import type { UnixDate } from '../../../core/services/dates/timestampAdapter';
import type { TranslationKey } from '../../../localization/translationKey';
import type { DateInterval } from '../../../ui/forms/dateInterval';
import { TravellersType } from '../../search/model/searchVocabulary';
import type { CartConfiguration } from '../cart/cartConfiguration';
import { unixDateIntervalProvider, unixDatePlaceholderProvider } from './travellerDates';

type TravellerType = {
  labelKey: TranslationKey;
  ages: string;
  configuration: keyof CartConfiguration['travellers'];
  /** Of their birth dates. */
  getInterval: (flightDate: UnixDate) => DateInterval;
  /** Where the picker of an empty birth date opens. */
  getPlaceholder: () => UnixDate;
};

/** What distinguishes the forms of a flight's travellers. */
export const travellerTypes: Readonly<Record<TravellersType, TravellerType>> = {
  [TravellersType.Adult]: {
    labelKey: 'flights_app.hotel.search_form.adult',
    ages: '12+',
    configuration: 'adult',
    getInterval: (flightDate) => unixDateIntervalProvider.getAdultDatesIntervalFrom(flightDate),
    getPlaceholder: unixDatePlaceholderProvider.getAdult,
  },
  [TravellersType.Child]: {
    labelKey: 'flights_app.hotel.search_form.child',
    ages: '2-11',
    configuration: 'child',
    getInterval: (flightDate) => unixDateIntervalProvider.getChildDatesIntervalFrom(flightDate),
    getPlaceholder: unixDatePlaceholderProvider.getChild,
  },
  [TravellersType.Infant]: {
    labelKey: 'flights_app.trip_search.infant',
    ages: '0-23m',
    configuration: 'infant',
    getInterval: (flightDate) => unixDateIntervalProvider.getInfantDatesIntervalFrom(flightDate),
    getPlaceholder: unixDatePlaceholderProvider.getInfant,
  },
};
