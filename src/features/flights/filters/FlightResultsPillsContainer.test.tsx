import '../../../app/registrationRoot';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { Resource } from '../../../core/resource';
import { AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import { flightStore } from '../../../core/stores/flightStore';
import type { FlightAvailabilityRepository } from '../backEnd/flightAvailabilityRepository';
import { aFlightOffer, someFlightFilters, someSearchOptions } from '../flightBuilders';
import type { FilterType } from '../flightFilterVocabulary';
import { FlightAvailability, TripCities } from '../flightRecords';
import { FlightResultsPillsContainer } from './FlightResultsPillsContainer';

const log = jest.spyOn(AnalyticsTrackerApi.getInstance(), 'log').mockResolvedValue();
const loadPage = jest.fn<
  ReturnType<FlightAvailabilityRepository>,
  Parameters<FlightAvailabilityRepository>
>();
diContainer.register(ServiceKeys.FlightAvailabilityRepository, () => loadPage);

const tripCities = new TripCities('Rome', 'London');
const flights = [aFlightOffer()];

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  loadPage.mockReturnValue(new Promise(() => undefined));
  flightStore.setState({
    searchId: 'search-1',
    appSearchId: 'app-1',
    tripCities,
    searchOptions: someSearchOptions({ filters: someFlightFilters() }),
    searchResource: new Resource(flights),
  });
});

afterEach(() => jest.useRealTimers());

function Results() {
  const [type, setType] = useState<FilterType | null>(null);
  return (
    <FlightResultsPillsContainer
      isModalVisible={type !== null}
      selectedFilterType={type}
      openModal={setType}
      closeModal={() => setType(null)}
      updateFilterType={setType}
    />
  );
}

async function press(text: string) {
  await fireEvent.press(screen.getByText(text));
  await act(async () => jest.runOnlyPendingTimers());
}
const modalTitle = () => screen.queryByText('Filters');

test('a filter shows at once, is told, and counts its flights when they arrive', async () => {
  let answer: (page: FlightAvailability) => void = () => undefined;
  loadPage.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  await renderWithProviders(<Results />);
  await press('Filter');
  await press('Luggage');
  await press('Checked bag incl.');
  expect(screen.getByRole('checkbox', { checked: true })).toHaveTextContent('Checked bag incl.');
  expect(screen.queryByText(/results/)).toBeNull();
  expect(log.mock.calls).toEqual([
    ['filtering', expect.objectContaining({ filter_category: 'baggage', appSearchID: 'app-1' })],
  ]);

  const filters = loadPage.mock.calls[0][1]?.filters ?? someFlightFilters();
  expect(filters.baggage?.isEdited()).toBe(true);
  const searchOptions = someSearchOptions({ filters, results: 40, resultsAfterFiltering: 12 });
  await act(async () => answer(new FlightAvailability(tripCities, flights, searchOptions, 'search-1')));
  expect(screen.getByText('12 of 40 results')).toBeOnTheScreen();
});

test('a sort order closes the filters, even the present one', async () => {
  await renderWithProviders(<Results />);
  await press('Sort');
  expect(modalTitle()).toBeOnTheScreen();
  await press('Best');
  expect(modalTitle()).toBeNull();
  expect(log).toHaveBeenCalledWith('sorting', expect.objectContaining({ event_action: 'best_trip.asc' }));
  expect(loadPage).toHaveBeenCalledTimes(1);
});

test('clearing brings back the best flights and leaves the filters open', async () => {
  const filters = someFlightFilters({ sortingStrategy: 'price.asc' });
  flightStore.setState({ searchOptions: someSearchOptions({ filters }) });
  await renderWithProviders(<Results />);
  await press('Filter');
  await press('Clear all');
  expect(loadPage.mock.calls[0][1]?.filters.isEdited()).toBe(false);
  expect(modalTitle()).toBeOnTheScreen();
  expect(screen.queryByText('Clear all')).toBeNull();
});

test.each([
  { when: 'a search begins', resource: new Resource<typeof flights>().load(), disabled: [] },
  { when: 'other flights are on their way', resource: new Resource(flights).load(), disabled: [true, true] },
  { when: 'the flights are there', resource: new Resource(flights), disabled: [false, false] },
  { when: 'a filter has failed', resource: new Resource(flights).failure(500), disabled: [false, false] },
  { when: 'the search has expired', resource: new Resource(flights).failure(410), disabled: [] },
  {
    when: 'the search itself has failed',
    resource: new Resource<typeof flights>().failure(500),
    searchOptions: undefined,
    disabled: [],
  },
])(
  'when $when the pills that are there are disabled: $disabled',
  async ({ resource, disabled, ...state }) => {
    flightStore.setState({ searchResource: resource, ...state });
    await renderWithProviders(<Results />);
    const pills = screen.queryAllByTestId(/Pill$/);
    expect(pills.map(({ props }) => props.accessibilityState.disabled)).toEqual(disabled);
  },
);
