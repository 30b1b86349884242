/*
 * Checks the search events from the public helper down to the parameters that reach analytics. The
 * first import is there for its side effect of filling the container, from which the helper takes
 * its services. Analytics is replaced by a spy, while the parameter builders are real, so the
 * expected values cover them as well.
 */
import '../../../app/registrationRoot';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import { aPlace } from '../model/searchBuilders';
import type { SearchMask } from '../model/searchRecords';
import { DatesSelectionType, LengthOfStay } from '../model/searchVocabulary';
import { searchTrackingHelper } from './searchTrackingHelper';

/**
 * The spy sits on the shared instance, so the tests depend on the container handing out that same
 * one.
 */
const log = jest.spyOn(AnalyticsTrackerApi.getInstance(), 'log').mockResolvedValue();
/**
 * Puts the event name and its parameters into one flat object, so that one expectation can cover
 * both.
 */
const logged = () => log.mock.calls.map(([name, parameters]) => ({ name, ...parameters }));
// Clears the recorded calls but keeps the resolved promise as the mocked result, which a reset
// would remove.
beforeEach(() => log.mockClear());
afterEach(() => jest.useRealTimers());

/**
 * Months count from 0, so 4 is May, and the local time 9:00 on 14 May 2027 is formatted as
 * '20270514'. The division turns milliseconds into the seconds that the mask uses. The two rooms
 * hold five travellers; changes replace whole fields, not parts of them.
 */
const aSearch = (changes: SearchMask = {}): SearchMask => ({
  origin: aPlace({ code: 'LHR', displayTitle: 'London (LHR)' }),
  destination: aPlace({ displayTitle: 'Rome (FCO)' }),
  departureDate: new Date(2027, 4, 14, 9).getTime() / 1000,
  travellers: [
    { adultsNumber: 2, children: [{ age: 3 }, { age: 10 }] },
    { adultsNumber: 1, children: [] },
  ],
  vtSubSource: 'S14HPB30S02RR01',
  ...changes,
});

test('a flight search goes to analytics and to install attribution', () => {
  const logAttributionEvent = jest.fn();
  diContainer.register(ServiceKeys.LogAttributionEvent, () => logAttributionEvent);
  // The container takes a factory: the outer function supplies the service, and the inner one is
  // the service, answering true.
  diContainer.register(ServiceKeys.IsNativeFlightCheckoutEnabled, () => () => true);
  const travellers = [{ adultsNumber: 2, children: [{ age: 1 }] }];
  searchTrackingHelper.trackFlightSearch(aSearch({ travellers, flightClass: 'Y' }), 'id');
  // The whole event is compared, so an extra field with a value would fail the test; room_details
  // and room_qty must therefore be absent for a flight. Two adults and a child of 1 make 3
  // travellers, and the child counts in pax_child_qty.
  expect(logged()).toEqual([
    {
      name: 'flight_search',
      businessProfile: expect.any(String),
      class: 'ECONOMY',
      searchDestinationCode: 'FCO',
      searchDestinationName: 'Rome (FCO)',
      searchDestinationType: 'airports',
      searchOriginCode: 'LHR',
      searchOriginName: 'London (LHR)',
      travellers: 3,
      search_sub_source: 'S14HPB30S02RR01',
      event_action: 'recent_searches',
      departureDate: '20270514',
      returnDate: '',
      pax_adult_qty: 2,
      pax_child_qty: 1,
      ab_testing: 'checkoutV2Supported',
      appSearchId: 'id',
      web2app_searchID: '',
    },
  ]);
  expect(logAttributionEvent).toHaveBeenCalledWith('af_search', { search_id: 'id', af_content_type: 'F' });
});

test('a hotel search by name tells its rooms and the hotel', () => {
  const destination = aPlace({ type: 'hotel', code: '12', hotelId: '99' });
  searchTrackingHelper.trackHdpSearch('hotel', aSearch({ destination, vtSubSource: 'other' }));
  // The rooms are joined with '#': '2,2-3,10' is the first, and '1,0' is one adult without
  // children. The class is 'ANY_CLASS' because aSearch sets none.
  expect(logged()[0]).toMatchObject({
    name: 'hdp_search',
    class: 'ANY_CLASS',
    searchDestinationType: 'hotelCity',
    provider_hotel_id: '99',
    event_action: '',
    room_details: '2,2-3,10#1,0',
    room_qty: 2,
    product_category: 'hotel',
  });
});

test.each([
  [[0], 'any time'],
  [[1, 2], '2025-06,2025-07'],
])('flexible dates in the months %j', (monthsIndexSelection, period) => {
  // Month indexes count from the current month, so the clock is fixed at 3 June 2025: index 1 is
  // June and index 2 is July. The hook above restores the real clock.
  jest.useFakeTimers({ now: new Date(2025, 5, 3) });
  const flexibleDates = { lengthOfStay: LengthOfStay.Weekend, monthsIndexSelection };
  const destination = aPlace({ type: 'specialDestination', name: 'beach' });
  const datesSelectionType = DatesSelectionType.FlexibleDates;
  searchTrackingHelper.trackHdpSearch('dp', aSearch({ flexibleDates, datesSelectionType, destination }));
  expect(logged()[0]).toMatchObject({ length_of_stay: 'Weekend', period, searchDestinationType: 'beach' });
  // The mask does have a departure date from aSearch; flexible dates must keep it out of the
  // event.
  expect(logged()[0]).not.toHaveProperty('departureDate');
});

test('the offers of a page by their position', () => {
  searchTrackingHelper.trackTripIds([{ mac: 'a' }, { mac: 'b' }], 2, 'search', 'request');
  // The page number 2 does not shift the keys: they still start at trip_id_0.
  expect(logged()).toEqual([
    {
      name: 'app_trips_shown',
      pagination: 2,
      searchId: 'search',
      requestId: 'request',
      trip_id_0: 'a',
      trip_id_1: 'b',
    },
  ]);
});
