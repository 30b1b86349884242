/*
 * Drives the app's flight actions against the sandbox and reads the outcome from flightStore,
 * which both tests share. The first test is one long sequence in which each step builds on the
 * state left by the one before: search, load more, then sort and filter. The second checks what
 * the store holds when nothing is found.
 */
import '../../src/app/registrationRoot';
import { flightStore } from '../../src/core/stores/flightStore';
import { getSanitizedFlightSearchPreferences } from '../../src/features/flights/actions/getSanitizedFlightSearchPreferences';
import { loadMoreFlights } from '../../src/features/flights/actions/loadMoreFlights';
import { searchFlight } from '../../src/features/flights/actions/searchFlight';
import { updateSearchFlight } from '../../src/features/flights/actions/updateSearchFlight';
import { flightHelper } from '../../src/features/flights/offer/flightHelper';
import { aPlace } from '../../src/features/search/model/searchBuilders';
import { connectToSandbox } from '../../testing/connectToSandbox';

// The app's own actions and client, from a search to its last filter.

const DAY = 24 * 60 * 60;
connectToSandbox();

const searchFor = (destination: string) => {
  // In seconds, as the action takes it. Counting from today keeps the departure in the future
  // whenever the test runs.
  const departureDate = Math.floor(Date.now() / 1000) + 60 * DAY;
  const search = getSanitizedFlightSearchPreferences({
    origin: aPlace({ code: 'ROM' }),
    destination: aPlace({ code: destination }),
    departureDate,
    returnDate: departureDate + 7 * DAY,
    adultsNumber: 1,
    children: [],
    flightClass: 'A',
    vtSubSource: '',
  });
  return searchFlight(search);
};
/**
 * Reads the store anew on each call, so it must be called after the action whose result is wanted.
 */
const shown = () => flightStore.getState().searchResource.data ?? [];

test('a search is shown, continued, sorted and filtered', async () => {
  await searchFor('LON');
  expect(flightStore.getState()).toMatchObject({
    searchResource: { isLoading: false, error: undefined },
    tripCities: { origin: 'Rome', destination: 'London' },
  });
  await loadMoreFlights();
  // Counts different ids, so a second page that repeated the first would fail.
  expect(new Set(shown().map(({ mac }) => mac)).size).toBe(30);

  const { searchOptions } = flightStore.getState();
  const airline = searchOptions?.filters.airlines?.available.find(({ key }) => key === 'BW');
  if (!searchOptions || !airline) {
    throw new Error('No airlines to choose from');
  }
  // Changes the filter object taken from the store, so this has to happen before with() derives
  // the filters that are sent.
  airline.selected = true;
  await updateSearchFlight({
    ...searchOptions,
    filters: searchOptions.filters.with({ sortingStrategy: 'price.asc' }),
  });
  const prices = shown().map(({ priceToShow }) => flightHelper.getFlightPriceValue(priceToShow));
  // Compares with a sorted copy; sorting the list itself would make it equal to itself in any
  // order.
  expect(prices).toEqual([...prices].sort((one, other) => one - other));
  expect(shown().every(({ outbound }) => outbound.segments[0].airlineName === 'Britannic Airways')).toBe(
    true,
  );
  expect(flightStore.getState().searchOptions?.filters.isEdited()).toBe(true);
});

test('a search without flights tells why', async () => {
  await searchFor('XXX');
  // A failed search leaves no data at all, not an empty list, and no options to filter by.
  expect(flightStore.getState()).toMatchObject({
    searchResource: { data: undefined, error: 404 },
    searchOptions: undefined,
  });
});
