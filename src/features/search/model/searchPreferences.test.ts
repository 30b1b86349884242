/*
 * Checks the default dates and the way from the form's fields to the stored search, then two small
 * lookups by product: what happens at the end of a web checkout, and which business profile a
 * product has. Dates are handed in as values, so no clock needs to be fixed. The stored shape
 * differs by product: flights keep one flat group of travellers, hotels and packages a list of
 * rooms.
 */
import { UnixDateGenerator } from '../../../core/services/dates/unixDateGenerator';
import { buildSearchPreferences } from './buildSearchPreferences';
import { createCloseUrlParametersForSearch } from './createCloseUrlParametersForSearch';
import { defaultSearchParametersRetriever as defaults } from './defaultSearchParametersRetriever';
import { getBpTypeFromProductType } from './getBpTypeFromProductType';
import { aRoom } from './searchBuilders';
import { DatesSelectionType, LengthOfStay } from './searchVocabulary';

const { FlexibleDates, Calendar } = DatesSelectionType;
/**
 * Midnight by default, unlike the noon that the default dates are expected to have; the hour must
 * be given where noon is meant.
 */
const local = (day: number, hour = 0) => new Date(2027, 0, day, hour).getTime() / 1000;

test('trips begin next Friday, hotel stays today: at noon, so that no time zone on the way moves the day', () => {
  const dates = new UnixDateGenerator();
  // Asks at 23:00 local time, when the UTC date may already be the next one; the result must still
  // follow the local day.
  const departuresOn = (day: number) => defaults.getDefaultDepartureDates()(local(day, 23), dates);
  // The 1st of January 2027 is a Friday.
  expect([1, 2, 3, 4, 7].map((day) => departuresOn(day).flight)).toEqual(Array(5).fill(local(8, 12)));
  expect(departuresOn(4)).toEqual({ flight: local(8, 12), dp: local(8, 12), hotel: local(4, 12) });
  // Counted from the departure: one night for a hotel, two for a package. Flights have no default
  // return.
  expect(defaults.getDefaultReturnDates()(local(8, 12), dates)).toEqual({
    hotel: local(9, 12),
    dp: local(10, 12),
  });
});

describe('from the form to the stored search', () => {
  test('a flight keeps one group of travellers and fills what is missing', () => {
    expect(buildSearchPreferences('flight')).toEqual({
      adultsNumber: 1,
      children: [],
      flightClass: 'A',
      vtSubSource: 'S01HPB30S02RR01',
    });
    // Only the first group is stored for a flight: three adults and the child of 4, without the
    // two adults of the second.
    const travellers = [aRoom(3, 4), aRoom(2)];
    expect(buildSearchPreferences('flight', { travellers, flightClass: 'C' })).toMatchObject({
      adultsNumber: 3,
      children: [{ age: 4 }],
      flightClass: 'C',
    });
    // Zero adults are replaced like a missing number, so a flight has at least one.
    expect(buildSearchPreferences('flight', { travellers: [aRoom(0)] }).adultsNumber).toBe(1);
  });

  test.each(['hotel', 'dp'] as const)(
    'a %s search takes flexible dates only when they are chosen',
    (product) => {
      const flexibleDates = { lengthOfStay: LengthOfStay.OneNight, monthsIndexSelection: [2] };
      const chosen = buildSearchPreferences(product, { datesSelectionType: FlexibleDates, flexibleDates });
      expect(chosen).toMatchObject({ datesSelectionType: FlexibleDates, flexibleDates });
      // The seconds 5 and 6 lie in 1970 and still come through unchanged: building stores the
      // dates as given and doesn't replace passed ones.
      expect(buildSearchPreferences(product, { departureDate: 5, returnDate: 6 })).toMatchObject({
        datesSelectionType: Calendar,
        regularDates: { departureDate: 5, returnDate: 6 },
        flexibleDates: { lengthOfStay: 'Weekend', monthsIndexSelection: [0] },
        rooms: [{ adultsNumber: 2, children: [] }],
      });
    },
  );

  test('no rooms at all are a choice, no class is not', () => {
    // An empty list is stored as it is, while null for the class falls back to A just like a
    // missing one.
    expect(buildSearchPreferences('dp', { travellers: [], flightClass: null })).toMatchObject({
      rooms: [],
      flightClass: 'A',
    });
    expect(buildSearchPreferences('dp', { flightClass: 'C' }).flightClass).toBe('C');
  });
});

test('the end of a web checkout', () => {
  const askForStoreRating = jest.fn();
  const parameters = createCloseUrlParametersForSearch('dp', askForStoreRating);
  // The rating is asked for only when this callback runs, with the product that the parameters
  // were made for.
  parameters.onCloseUrlReached();
  expect(parameters).toMatchObject({
    urlPartialPath: 'checkout/orders',
    trackingEventName: 'dp_thankyou_page_shown',
    searchCategory: 'dp',
  });
  expect(askForStoreRating).toHaveBeenCalledWith('dp');
  // A product can lack a tracking event; the name is then undefined.
  expect(createCloseUrlParametersForSearch('hotel-sunrise').trackingEventName).toBeUndefined();
});

test('products of web pages have the business profile of flights', () => {
  expect((['flight', 'hotel', 'dp', 'holiday'] as const).map(getBpTypeFromProductType)).toEqual([
    'flight',
    'hotel',
    'dp',
    'flight',
  ]);
});
