import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { someFlightFilters, someSearchOptions } from '../flightBuilders';
import type { FlightFilters } from '../flightFilters';
import { FlightResultsFilters } from './FlightResultsFilters';

const onChipPress = jest.fn();
const onClearPress = jest.fn();
const onClearAllPress = jest.fn();

const show = (filters: FlightFilters) =>
  renderWithProviders(
    <FlightResultsFilters
      searchOptions={someSearchOptions({ filters })}
      selectedFilterType="airlines"
      {...{ onChipPress, onClearPress, onClearAllPress }}
    />,
  );

test('every filter in force has a chip that opens and clears it', async () => {
  const filters = someFlightFilters();
  for (const item of [filters.airlines?.available[0], filters.stops?.outbound[0]]) {
    Object.assign(item ?? {}, { selected: true });
  }
  await show(filters);
  expect(screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel)).toEqual([
    undefined,
    undefined,
    'Remove: Stops',
    undefined,
    'Remove: Airlines',
  ]);
  await fireEvent.press(screen.getByTestId('FlightResultsFiltersStopChipWithStateAndClearPressable'));
  expect(onChipPress).toHaveBeenCalledWith('stops');
  await fireEvent.press(screen.getByLabelText('Remove: Airlines'));
  expect(onClearPress).toHaveBeenCalledWith('airlines');
  expect(screen.getByRole('button', { expanded: true })).toHaveTextContent('Airlines');
});

test('another order alone is no filter', async () => {
  await show(someFlightFilters({ sortingStrategy: 'price.asc' }));
  expect(screen.queryByRole('button')).toBeNull();
});
