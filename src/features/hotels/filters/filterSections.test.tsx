import '../../../app/registrationRoot';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { firebaseRemoteConfiguration } from '../../../core/config/firebaseRemoteConfiguration';
import type { AppliedFilters, AvailableFilters } from '../hotelFilters';
import { BudgetFilterSection } from './budget/BudgetFilterSection';
import { getColumnHeights } from './budget/getColumnHeights';
import { FilterSection } from './FilterSection';
import { DpFiltersToDisplay, HotelDealsFiltersType } from './filterVocabulary';

const { Deals, Budget, Stars, MealPlan, Property, DirectFlight } = DpFiltersToDisplay;
const { FlashSales, Selvane, AppOnlyPrice } = HotelDealsFiltersType;

const available: AvailableFilters = {
  commonFilters: {
    price: { from: 0, to: 3000, diagram: [0, 20, 1000] },
    freeCancellation: 0,
    promotions: { flashSales: 0, selVane: 4 },
    stars: { 4: 7 },
    meals: { 255: 9, 2: 5, 3: 3 },
    propertyType: { 1: 6 },
  },
  liveSearchFilters: {},
};

async function show(
  section: DpFiltersToDisplay,
  appliedFilters: AppliedFilters = {},
  availableFilters?: AvailableFilters,
) {
  const onFiltersChange = jest.fn();
  await render(
    <FilterSection
      section={section}
      appliedFilters={appliedFilters}
      availableFilters={availableFilters}
      dealsToDisplay={[FlashSales, Selvane, AppOnlyPrice]}
      currency="EUR"
      isLoading={false}
      onFiltersChange={onFiltersChange}
    />,
  );
  return onFiltersChange;
}

test('a section hands over only its own fields', async () => {
  const changeStars = await show(Stars, { hotelStars: [5], freeCancellation: true }, available);
  await fireEvent.press(screen.getByRole('checkbox', { name: /4/ }));
  expect(changeStars).toHaveBeenLastCalledWith({ hotelStars: [5, 4] });
});

test('deals that show are written, also those that are off; an app-only price is never counted', async () => {
  const onChange = await show(Deals, { velaMaskHotel: true }, available);
  const [flashSales, , appOnly] = screen.getAllByRole('switch');
  expect(flashSales).toHaveProp('disabled', true);
  expect(appOnly).toHaveProp('disabled', false);
  await fireEvent(appOnly, 'valueChange', true);
  expect(onChange).toHaveBeenCalledWith({ flashSales: false, selVane: false, appOnlyPrice: true });
});

test.each([
  { chosen: undefined, press: 'Breakfast (5)', next: ['2'] },
  { chosen: ['2'], press: 'Half board (3)', next: ['2', '3'] },
  { chosen: ['2', '3'], press: 'Breakfast (5)', next: ['3'] },
  { chosen: ['2', '3'], press: 'Any (9)', next: [] },
])('of the meal plans $chosen a press on $press leaves $next', async ({ chosen, press, next }) => {
  const onChange = await show(MealPlan, { mealPlans: chosen }, available);
  await fireEvent.press(screen.getByText(press));
  expect(onChange).toHaveBeenCalledWith({ mealPlans: next });
});

test.each([
  { counters: 'with counters', given: available, isEnabled: [false, true, false, false, false] },
  { counters: 'without', given: undefined, isEnabled: [true, true, true, true, true] },
])("what no hotel has can't be chosen: stars $counters", async ({ given, isEnabled }) => {
  await show(Stars, {}, given);
  const rows = screen.getAllByRole('checkbox');
  expect(rows.map((row) => !row.props.accessibilityState?.disabled)).toEqual(isEnabled);
});

test('packages can be had with direct flights only', async () => {
  const onChange = await show(DirectFlight);
  await fireEvent(screen.getByRole('switch'), 'valueChange', true);
  expect(onChange).toHaveBeenCalledWith({ direct: true });
});

test.each(['no list', ['1', 2], null])(
  'without a usable order (%p) the types show in that of the app',
  async (order) => {
    jest.spyOn(firebaseRemoteConfiguration, 'getConfigurationAsJson').mockReturnValueOnce(order);
    await show(Property);
    expect(screen.getAllByRole('checkbox')).toHaveLength(14);
    expect(screen.getAllByRole('checkbox')[0]).toHaveTextContent(/^Apartment/);
  },
);

test('a configured type that the app has no text for is left out', async () => {
  jest.spyOn(firebaseRemoteConfiguration, 'getConfigurationAsJson').mockReturnValueOnce(['99', '1']);
  await show(Property);
  expect(screen.getAllByRole('checkbox')).toHaveLength(1);
  expect(screen.getByText('Hotel')).toBeOnTheScreen();
});

describe('budget', () => {
  const slide = (name: string, actionName: 'increment' | 'decrement') =>
    fireEvent(screen.getByLabelText(name), 'accessibilityAction', { nativeEvent: { actionName } });

  test('the chosen range is written when a thumb is let go, the whole range as none', async () => {
    const onChange = await show(Budget, {}, available);
    expect(screen.getByText('€3,000+')).toBeOnTheScreen();
    await slide('Min', 'increment');
    expect(onChange).toHaveBeenCalledWith({ budget: [150, 3000] });
    expect(screen.getByText('€150')).toBeOnTheScreen();
    await slide('Min', 'decrement');
    expect(onChange).toHaveBeenLastCalledWith({ budget: undefined });
  });

  test('thumbs stay where they are while a choice is counted', async () => {
    const { price } = available.commonFilters;
    await render(<BudgetFilterSection isLoading budgetDisplayValues={price} onChange={jest.fn()} />);
    expect(screen.getByLabelText('Min')).toBeDisabled();
    expect(screen.getByLabelText('Min')).toHaveProp('accessibilityActions', []);
  });

  test('columns grow with the logarithm of their hotels', () => {
    expect(getColumnHeights([0, 10, 11, 20, 50, 100, 240, 500, 1000], 50, 5)).toEqual([
      5, 5, 5, 8, 17, 25, 35, 42, 50,
    ]);
    expect(getColumnHeights([0, 3, 10], 50, 5)).toEqual([5, 5, 5]);
  });
});
