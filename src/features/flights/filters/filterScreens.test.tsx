/*
 * Runs the filter screens through SelectedFilter as a traveller would use them: by pressing texts,
 * turning switches and sliding. The helper that shows a filter keeps the filters in state, so each
 * choice comes back as new props before the next one. The tests then check both the filters handed
 * on and what is on the screen.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { euros, someFlightFilters } from '../flightBuilders';
import {
  FlightFilterBudget,
  FlightFilterStops,
  type FlightFilters,
  FlightFilterTimes,
} from '../flightFilters';
import type { FilterType, RangeItem } from '../flightFilterVocabulary';
import { TripCities } from '../flightRecords';
import { SelectedFilter } from './SelectedFilter';

/** Shows a filter to a traveller whose choices come back at once. */
async function show(type: FilterType, given: FlightFilters) {
  // Filled anew on each render, so a test has to read current.filters after its awaited event; a
  // reference taken earlier may be to filters that have since been replaced.
  const current = { filters: given };
  function Filter() {
    const [filters, setFilters] = useState(given);
    current.filters = filters;
    return (
      <SelectedFilter
        type={type}
        tripCities={new TripCities('Rome', 'London')}
        flightFilters={filters}
        onFlightFiltersChange={setFilters}
      />
    );
  }
  await renderWithProviders(<Filter />);
  return current;
}

const press = (name: string) => fireEvent.press(screen.getByText(name));
const toggle = (isOn: boolean) => fireEvent(screen.getByRole('switch'), 'valueChange', isOn);
/**
 * Moves a slider by its accessibility action, which needs no gesture and no layout sizes.
 */
const slide = (name: string, actionName: 'increment' | 'decrement') =>
  fireEvent(screen.getByLabelText(name), 'accessibilityAction', { nativeEvent: { actionName } });
/**
 * A missing group counts as one with nothing selected, and so does an item whose selected is
 * undefined.
 */
const keysOf = (items: readonly { key: string; selected?: boolean }[] = []) =>
  items.filter(({ selected }) => selected).map(({ key }) => key);

describe('stops', () => {
  test('direct flights only is a choice of boxes, and leaves no connections to choose', async () => {
    const current = await show('stops', someFlightFilters());
    // The texts appear once for each flight, outbound first, so index 1 is the return flight.
    await fireEvent.press(screen.getAllByText('1 stop')[1]);
    expect(keysOf(current.filters.stops?.inbound)).toEqual(['oneStop']);
    expect(screen.getByText('Connection time')).toBeOnTheScreen();

    // Turning the switch on also drops the single stop chosen for the return flight, and with
    // direct flights alone the connection time goes away.
    await toggle(true);
    expect(keysOf(current.filters.stops?.outbound)).toEqual(['direct']);
    expect(keysOf(current.filters.stops?.inbound)).toEqual(['direct']);
    expect(screen.queryByText('Connection time')).toBeNull();

    // This press takes the direct choice away from the outbound flight. The switch follows the
    // boxes, so it goes off and the connection time returns.
    await fireEvent.press(screen.getAllByText('Direct')[0]);
    expect(screen.getByRole('switch')).toHaveProp('value', false);
    expect(screen.getByText('Connection time')).toBeOnTheScreen();
  });

  test('a one-way trip has one part and no switch', async () => {
    const { stops } = someFlightFilters();
    // An empty inbound list is what makes the trip one-way here: it has no direct flight to find,
    // so the switch is not offered either.
    await show('stops', someFlightFilters({ stops: new FlightFilterStops(stops?.outbound ?? [], [], null) }));
    expect(screen.getByText('Rome - London')).toBeOnTheScreen();
    expect(screen.queryByText('Returning')).toBeNull();
    expect(screen.queryByRole('switch')).toBeNull();
  });
});

/**
 * Without departure ranges the duration card is the one part of the times screen that is drawn.
 */
const hours = (range: RangeItem) => someFlightFilters({ times: new FlightFilterTimes(null, null, range) });

// The slider works in whole hours, and its ends stand for the exact minutes: 21 hours gives 1290
// and 1 hour gives 95, while 10 hours in between gives 600. From 30 to 59 minutes both ends are
// hour 0, and the longest duration wins.
test.each([
  { of: 'the top', range: { min: 95, max: 1290, value: 1200 }, action: 'increment', value: 1290 },
  { of: 'the bottom', range: { min: 95, max: 1290, value: 120 }, action: 'decrement', value: 95 },
  { of: 'the middle', range: { min: 95, max: 1290, value: 660 }, action: 'decrement', value: 600 },
  { of: 'a single hour', range: { min: 30, max: 59, value: 59 }, action: 'decrement', value: 59 },
] as const)('a duration slid to $of is $value minutes', async ({ range, action, value }) => {
  const current = await show('times', hours(range));
  await slide('Flight duration', action);
  expect(current.filters.times?.flightDuration).toEqual({ ...range, value });
});

describe('departure times', () => {
  // Index 0 takes the labels of the outbound flight, which come before those of the return flight.
  const labels = () =>
    ['Min', 'Max'].map(
      (end) => screen.getAllByTestId(`HourTimeRangeMultiSlider${end}TestID`)[0].props.children,
    );
  // Night is not asked for, as these filters have it disabled.
  const chosen = () =>
    ['Morning', 'Afternoon', 'Evening'].filter(
      (name) => screen.getAllByRole('checkbox', { name })[0].props.accessibilityState.checked,
    );

  test('a part of the day is cut to the flights there are, and given up with a second press', async () => {
    const current = await show('times', someFlightFilters());
    expect(screen.getAllByRole('checkbox', { name: 'Night' })[0]).toBeDisabled();
    await fireEvent.press(screen.getAllByText('Morning')[0]);
    // Morning starts at 06.15 because that is where the range of these flights begins. The filters
    // keep the times with a dot, the labels show them with a colon.
    expect(current.filters.times?.outboundTimeRange).toMatchObject({
      fromSelected: '06.15',
      toSelected: '11.59',
    });
    expect(labels()).toEqual(['06:15', '11:59']);

    // The second press clears the choice, and the labels go back to the whole range, 06:15 to
    // 22:40.
    await fireEvent.press(screen.getAllByText('Morning')[0]);
    expect(current.filters.times?.isEdited()).toBe(false);
    expect(labels()).toEqual(['06:15', '22:40']);
  });

  test('the slider lights every part of the day that it touches, and its whole track is no choice', async () => {
    const current = await show('times', someFlightFilters());
    await fireEvent.press(screen.getAllByText('Morning')[0]);
    // Morning ends at 11:59, so a single step upwards reaches into the afternoon and both parts
    // are lit.
    await slide('Departing, Until', 'increment');
    expect(chosen()).toEqual(['Morning', 'Afternoon']);
    // Twenty more steps are enough to bring the upper end to the end of the track. The whole range
    // then counts as no choice, and no part of the day stays lit.
    for (let step = 0; step < 20; step++) {
      await slide('Departing, Until', 'increment');
    }
    expect(current.filters.times?.isEdited()).toBe(false);
    expect(chosen()).toEqual([]);
  });
});

describe('budget', () => {
  // The lower bound is set to the cheapest price, so what counts as a choice depends on the upper
  // one.
  const upTo = (selected: number, cheapest = 12350) =>
    someFlightFilters({
      budget: new FlightFilterBudget(euros(cheapest), euros(52312), euros(cheapest), euros(selected)),
    });

  // At the top the upper bound equals the highest price and the choice is dropped, hence
  // undefined. The label is in whole euros, so 12340 reads €123 although the exact amount is kept.
  test.each([
    { of: 'the top', filters: upTo(51000), action: 'increment', chosen: undefined, label: '€523' },
    { of: 'the middle', filters: upTo(40000), action: 'decrement', chosen: 38000, label: '€380' },
    // 123 euros would leave out the flight for 123.40.
    { of: 'the bottom', filters: upTo(13000, 12340), action: 'decrement', chosen: 12340, label: '€123' },
  ] as const)('slid to $of ends at $label', async ({ filters, action, chosen, label }) => {
    const current = await show('budget', filters);
    await slide('Max price', action);
    expect(current.filters.budget?.selectedMaxPrice?.amountAsNumber).toBe(chosen);
    expect(current.filters.budget?.isEdited()).toBe(chosen !== undefined);
    expect(screen.getByTestId('PriceRangeMultiSliderMaxTestID')).toHaveTextContent(label);
  });
});

test('all airlines are taken together until none is left out', async () => {
  const current = await show('airlines', someFlightFilters());
  await press('Rheinflug');
  expect(keysOf(current.filters.airlines?.available)).toEqual(['RF']);
  // With one of two airlines chosen the button still offers to show all; it turns into the one
  // that hides all once both are selected.
  await press('Show all');
  expect(keysOf(current.filters.airlines?.available)).toEqual(['BW', 'RF']);
  await press('Hide all');
  expect(keysOf(current.filters.airlines?.available)).toEqual([]);
});

test('who returns to the same airport chooses none for the way back', async () => {
  const current = await show('airports', someFlightFilters());
  // Fiumicino is listed for both flights; index 1 is where the return flight lands.
  await fireEvent.press(screen.getAllByText('FCO · Fiumicino')[1]);
  expect(keysOf(current.filters.airports?.inboundDestination)).toEqual(['FCO']);

  await toggle(true);
  expect(screen.queryByText('Returning')).toBeNull();
  // The switch brings the return part back, but not the airport chosen there before: it was
  // cleared when the switch went on.
  await toggle(false);
  expect(screen.getByText('Returning')).toBeOnTheScreen();
  expect(current.filters.airports?.isEdited()).toBe(false);
});

test('a piece of luggage is chosen by its row', async () => {
  const current = await show('baggage', someFlightFilters());
  // The row is found by its test ID, so this covers a press on the row and not on a text.
  await fireEvent.press(screen.getByTestId('#1CommonCheckMarkItemSectionListLuggagePressableTestID'));
  expect(keysOf(current.filters.baggage?.available)).toEqual(['checked']);
});
