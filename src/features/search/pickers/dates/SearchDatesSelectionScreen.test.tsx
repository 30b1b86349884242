import { fireEvent, screen } from '@testing-library/react-native';
import { isFormShown, renderSelector } from '../../../../../testing/renderSelector';
import { UnixDateGenerator } from '../../../../core/services/dates/unixDateGenerator';
import { clock } from '../../../../platform/clock';
import { FlightClass } from '../../../flights/flightClass';
import { ProductsSearchCalendarDatesFactory } from '../../model/productsSearchCalendarDatesFactory';
import { DatesSelectionType, LengthOfStay } from '../../model/searchVocabulary';
import type { SearchRoutes } from '../../routes';
import SearchDatesSelectionScreen from './SearchDatesSelectionScreen';

type Parameters = SearchRoutes['SearchDatesSelectionScreen'];

const dates = new UnixDateGenerator();
const march = (day: number) => new Date(2027, 2, day, 10).getTime() / 1000;
const onDateSelectionSave = jest.fn();
const onFlexibleDateSelectionSave = jest.fn();

async function open(
  productType: Parameters['productType'],
  {
    calendarProps,
    flexibleDatesProps,
    ...others
  }: {
    calendarProps?: Partial<Parameters['calendarProps']>;
    flexibleDatesProps?: Partial<Parameters['flexibleDatesProps']>;
    datesSelectionType?: DatesSelectionType;
    allowFlexibleDates?: boolean;
  } = {},
) {
  await renderSelector('SearchDatesSelectionScreen', SearchDatesSelectionScreen, {
    productType,
    calendarProps: {
      calendar: new ProductsSearchCalendarDatesFactory(dates).get(dates.now()),
      departureDate: march(10),
      returnDate: march(12),
      isDeparture: true,
      onDateSelectionSave,
      ...calendarProps,
    },
    flexibleDatesProps: { onFlexibleDateSelectionSave, ...flexibleDatesProps },
    ...others,
  });
}
const tap = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const toDays = (chosen: (number | null)[] | undefined) =>
  chosen?.map((date) => date && new Date(date * 1000).getDate());

beforeEach(() => {
  jest.spyOn(clock, 'now').mockReturnValue(march(5) * 1000);
  onDateSelectionSave.mockClear();
  onFlexibleDateSelectionSave.mockClear();
});

test('two taps choose a trip; the title names the date that the next tap sets, a tab chooses it', async () => {
  await open('flight');
  expect(screen.getByRole('heading', { name: 'Departing' })).toBeOnTheScreen();
  await tap(/^Monday, 15 March 2027/);
  expect(screen.getByRole('heading', { name: 'Returning' })).toBeOnTheScreen();
  await tap(/^Saturday, 20 March 2027/);
  await fireEvent.press(screen.getByRole('tab', { name: 'Returning, Sat, 20 Mar' }));
  await tap(/^Monday, 22 March 2027/);
  await tap('Confirm');
  expect(toDays(onDateSelectionSave.mock.calls[0])).toEqual([15, 22]);
  expect(isFormShown()).toBe(true);
});

test('a flight loses its return at the cross beside it', async () => {
  await open('flight');
  await tap('Remove: Returning');
  expect(screen.getByRole('tab', { name: 'Add return' })).toBeOnTheScreen();
  await tap('Confirm');
  expect(toDays(onDateSelectionSave.mock.calls[0])).toEqual([10, null]);
});

test('days that have passed can not be chosen', async () => {
  await open('flight');
  await tap('Thursday, 4 March 2027');
  await tap('Confirm');
  expect(toDays(onDateSelectionSave.mock.calls[0])).toEqual([10, 12]);
});

test('a stay shows its nights; a too long one is explained, not saved', async () => {
  await open('hotel', { allowFlexibleDates: false });
  expect(screen.getByRole('heading', { name: 'Check-in' })).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Confirm (2 nights)' })).toBeOnTheScreen();
  await tap(/^Wednesday, 10 March/);
  await tap(/^Saturday, 10 April/);
  await tap('Confirm (31 nights)');
  expect(screen.getByText(/up to 30 nights/)).toBeOnTheScreen();
  expect(onDateSelectionSave).not.toHaveBeenCalled();
  await tap('Got it');
  await tap(/^Thursday, 11 March/);
  await tap('Confirm (30 nights)');
  expect(onDateSelectionSave).toHaveBeenCalledTimes(1);
});

test('without dates the trip begins tomorrow', async () => {
  await open('flight', { calendarProps: { departureDate: undefined, returnDate: null } });
  await tap('Confirm');
  expect(toDays(onDateSelectionSave.mock.calls[0])).toEqual([6, null]);
});

test('only the months around the screen exist, from the chosen one at first', async () => {
  const october = new Date(2027, 9, 9, 10).getTime() / 1000;
  await open('flight', { calendarProps: { returnDate: october, isDeparture: false } });
  const list = screen.getByTestId('CalendarDatesSectionListTestID');
  expect(screen.getByRole('heading', { name: 'October 2027' })).toBeOnTheScreen();
  expect(screen.queryByRole('heading', { name: 'March 2027' })).toBeNull();

  const drawn = screen.getAllByRole('heading').length;
  await fireEvent.scroll(list, { nativeEvent: { contentOffset: { y: 0 } } });
  expect(screen.getByRole('heading', { name: 'March 2027' })).toBeOnTheScreen();
  expect(screen.queryByRole('heading', { name: 'October 2027' })).toBeNull();
  expect(screen.getAllByRole('heading')).toHaveLength(drawn);
});

describe('flexible dates', () => {
  const openFlexible = (flexibleDatesProps: Partial<Parameters['flexibleDatesProps']> = {}) =>
    open('dp', { datesSelectionType: DatesSelectionType.FlexibleDates, flexibleDatesProps });

  test('hold a length of stay and months in a row', async () => {
    await openFlexible({ flightClass: FlightClass.Any });
    await fireEvent.press(screen.getByRole('radio', { name: '2-3 nights' }));
    for (const month of ["Jun '27", "May '27", "Nov '27", "Dec '27"]) {
      await fireEvent.press(screen.getByRole('checkbox', { name: month }));
    }
    await tap('Confirm');
    expect(onFlexibleDateSelectionSave.mock.calls).toEqual([
      [{ lengthOfStay: LengthOfStay.TwoThreeNights, monthsIndexSelection: [9, 10] }],
    ]);
    expect(isFormShown()).toBe(true);
  });

  test('are in the months that were shown, also when one ends meanwhile', async () => {
    await openFlexible();
    await fireEvent.press(screen.getByRole('checkbox', { name: "May '27" }));
    jest.spyOn(clock, 'now').mockReturnValue(new Date(2027, 3, 1).getTime());
    await tap('Confirm');
    expect(onFlexibleDateSelectionSave.mock.calls[0]?.[0].monthsIndexSelection).toEqual([2]);
  });

  test('are refused with several rooms', async () => {
    const room = { adultsNumber: 1, children: [] };
    await openFlexible({ rooms: [room, room], flightClass: FlightClass.Business });
    await tap('Confirm');
    expect(screen.getByText(/remove some rooms/)).toBeOnTheScreen();
    await tap('Got it');
    expect(onFlexibleDateSelectionSave).not.toHaveBeenCalled();
  });

  test('reset the cabin class, if the traveller agrees', async () => {
    const flexibleDates = { lengthOfStay: LengthOfStay.OneNight, monthsIndexSelection: [3] };
    const rooms = [{ adultsNumber: 2, children: [] }];
    await openFlexible({ flexibleDates, rooms, flightClass: FlightClass.Business });
    await tap('Confirm');
    expect(onFlexibleDateSelectionSave).not.toHaveBeenCalled();
    await tap('Apply flexible dates');
    expect(onFlexibleDateSelectionSave.mock.calls).toEqual([[flexibleDates, FlightClass.Any]]);
    expect(isFormShown()).toBe(true);
  });

  test('that were not confirmed are forgotten with the tab, as are tapped days', async () => {
    await open('hotel');
    await tap(/^Monday, 15 March 2027/);
    await fireEvent.press(screen.getByRole('tab', { name: 'FLEXIBLE DATES' }));
    await fireEvent.press(screen.getByRole('tab', { name: 'EXACT DATES' }));
    expect(screen.getByRole('tab', { name: 'Check-in, Wed, 10 Mar' })).toBeOnTheScreen();
  });
});
