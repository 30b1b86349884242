/*
 * Checks how stored searches are repaired when they are read, for the search form and for the
 * results screens. The clock is fixed for each test, since passed days and default dates both
 * depend on today. The cases cover an empty store, dates that have passed or contradict each
 * other, and combinations of rooms, class and flexible dates that can't stand together. Expected
 * dates are written as days of January 2027 in the device's time zone, so the tests hold in any
 * zone.
 */
import { defaultSearchParametersRetriever as defaults } from './defaultSearchParametersRetriever';
import { _getSanitizedDpSearchPreferences } from './getSanitizedDpSearchPreferences';
import { getSanitizedHotelSearchPreferences } from './getSanitizedHotelSearchPreferences';
import { getSanitizedSearchPreferences } from './getSanitizedSearchPreferences';
import { keepCalendarDay } from './keepCalendarDay';
import { aRoom } from './searchBuilders';
import type { DpSearchPreferences, HotelSearchPreferences } from './searchRecords';
import { DatesSelectionType, LengthOfStay, type NativeSearchProduct } from './searchVocabulary';

const { FlexibleDates, Calendar } = DatesSelectionType;
/**
 * Day of January 2027 as Unix seconds, at noon unless an hour is given; the month index 0 is
 * January.
 */
const local = (day: number, hour = 12) => new Date(2027, 0, day, hour).getTime() / 1000;
const twoAdults = aRoom(2);
const inFebruary = { lengthOfStay: LengthOfStay.OneNight, monthsIndexSelection: [2] };
/**
 * What flexible dates are reset to when the stored ones can't be used.
 */
const atAnyTime = { lengthOfStay: 'Weekend', monthsIndexSelection: [0] };

// Wednesday the 6th, noon: the next Friday is the 8th.
beforeEach(() => jest.useFakeTimers({ now: local(6) * 1000 }));
// Gives the real clock back, so that the fixed time doesn't reach other tests.
afterEach(() => jest.useRealTimers());

/**
 * Has the fields of both a hotel and a package search, so one record can be stored under either
 * product. The changes replace whole fields: new regularDates must bring both dates.
 */
const aStay = (changes: Partial<DpSearchPreferences>): HotelSearchPreferences & DpSearchPreferences => ({
  regularDates: { departureDate: local(10), returnDate: local(12) },
  datesSelectionType: Calendar,
  rooms: [twoAdults],
  flightClass: 'A',
  vtSubSource: 'any',
  ...changes,
});

describe('an empty store', () => {
  test.each([
    [
      'flight',
      {
        departureDate: local(8),
        travellers: [{ adultsNumber: 1, children: [] }],
        datesSelectionType: Calendar,
        flightClass: 'A',
        vtSubSource: 'S01HPB30S02RR01',
      },
    ],
    [
      'hotel',
      {
        departureDate: local(6),
        returnDate: local(7),
        travellers: [twoAdults],
        datesSelectionType: Calendar,
        flexibleDates: atAnyTime,
        vtSubSource: 'S01HPB30S03RR01',
      },
    ],
    [
      'dp',
      {
        departureDate: local(8),
        returnDate: local(10),
        travellers: [twoAdults],
        datesSelectionType: Calendar,
        flightClass: 'A',
        vtSubSource: 'S01HPB30S07RR01',
      },
    ],
  ] as const)('reads as a %s search of defaults', (product, searchMask) => {
    // toEqual ignores fields that are undefined, so the flight case passes whether returnDate is
    // missing or undefined.
    expect(getSanitizedSearchPreferences(product, undefined)).toEqual(searchMask);
  });
});

describe('stored dates', () => {
  // Stores the same two dates under all three products and returns the pair that the asked product
  // reads back.
  const read = (product: NativeSearchProduct, departureDate?: number, returnDate?: number) => {
    const stay = aStay({ regularDates: { departureDate, returnDate } });
    const flight = {
      departureDate,
      returnDate,
      adultsNumber: 1,
      children: [],
      flightClass: 'A',
      vtSubSource: '',
    };
    const searchMask = getSanitizedSearchPreferences(product, {
      flight: { ...flight, flightClass: 'A' },
      hotel: stay,
      dp: stay,
    });
    return [searchMask.departureDate, searchMask.returnDate];
  };

  // Each row holds the stored pair, then the expected one. Take the departure on the 5th: it has
  // passed and becomes Friday the 8th. A return on the 9th still lies behind it and stays. One on
  // the 7th is later than today but before the 8th, so a flight becomes one-way and a package ends
  // two nights later, on the 10th. This is why the return must be checked against the departure
  // after it was repaired, not against the stored one.
  test.each<[string, NativeSearchProduct, [number, number?], [number, number?]]>([
    ['an hour of today that has passed stays', 'hotel', [local(6, 1), local(8)], [local(6, 1), local(8)]],
    ['a return before today is dropped', 'flight', [local(10), local(5)], [local(10), undefined]],
    ['a flight back on the same day stays', 'flight', [local(6), local(6, 1)], [local(6), local(6, 1)]],
    ['a stay has at least one night', 'hotel', [local(6), local(6, 20)], [local(6), local(7)]],
    ['a package too', 'dp', [local(10), local(10, 20)], [local(10), local(12)]],
    ['a departure that moves keeps a later return', 'flight', [local(5), local(9)], [local(8), local(9)]],
    ['a departure never moves behind its return', 'flight', [local(5), local(7)], [local(8), undefined]],
    ['nor does the one of a package', 'dp', [local(5), local(7)], [local(8), local(10)]],
  ])('%s', (_name, product, stored, expected) => expect(read(product, ...stored)).toEqual(expected));
});

describe('combinations that the form does not allow', () => {
  test('flexible dates with several rooms', () => {
    const hotel = aStay({
      datesSelectionType: FlexibleDates,
      flexibleDates: inFebruary,
      rooms: [twoAdults, twoAdults],
    });
    // The second room is dropped together with the flexible dates; the search doesn't keep one at
    // the cost of the other.
    expect(getSanitizedSearchPreferences('hotel', { hotel })).toMatchObject({
      datesSelectionType: Calendar,
      flexibleDates: atAnyTime,
      travellers: [twoAdults],
    });
  });

  test('flexible dates of a package with a chosen class', () => {
    const dp = aStay({ datesSelectionType: FlexibleDates, flexibleDates: inFebruary });
    // Class A goes with flexible dates, so this search stays as it was stored.
    expect(getSanitizedSearchPreferences('dp', { dp })).toMatchObject({
      datesSelectionType: FlexibleDates,
      flexibleDates: inFebruary,
      flightClass: 'A',
    });
    // With class C both choices are reset: the dates go back to the calendar and the class to A.
    expect(getSanitizedSearchPreferences('dp', { dp: { ...dp, flightClass: 'C' } })).toMatchObject({
      datesSelectionType: Calendar,
      flexibleDates: atAnyTime,
      flightClass: 'A',
    });
  });
});

test('results screens read hotels without idle flexible dates, and packages with the defaults of hotels', () => {
  const readMonths = (datesSelectionType: DatesSelectionType) =>
    getSanitizedHotelSearchPreferences(aStay({ datesSelectionType, flexibleDates: inFebruary }))
      .flexibleDates;
  // The results screens get no flexible dates at all while the calendar is chosen, whereas the
  // form gets the default ones in that case.
  expect([Calendar, FlexibleDates].map(readMonths)).toEqual([undefined, inFebruary]);
  const readPackage = (stored?: Partial<DpSearchPreferences>) =>
    _getSanitizedDpSearchPreferences(getSanitizedHotelSearchPreferences, defaults, stored);
  // With the hotel reader passed in, the missing dates become today and tomorrow, the 6th and 7th,
  // instead of the 8th and 10th that the form shows for a package. The sub-source is the one of
  // hotels too, while the stored class stays.
  expect(readPackage({ flightClass: 'C' })).toMatchObject({
    departureDate: local(6),
    returnDate: local(7),
    flightClass: 'C',
    vtSubSource: 'S01HPB30S03RR01',
  });
});

test('a day that came as text is noon of the same day in the device time', () => {
  // The input is midnight UTC of 14 June (month index 5). West of Greenwich that moment still
  // belongs to the 13th, so using it unchanged would show the wrong day.
  const day = new Date(keepCalendarDay(Date.UTC(2027, 5, 14) / 1000) * 1000);
  expect(day).toEqual(new Date(2027, 5, 14, 12));
});
