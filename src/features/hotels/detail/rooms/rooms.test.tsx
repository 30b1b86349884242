import '../../../../app/registrationRoot';
import { fireEvent, screen, within } from '@testing-library/react-native';
import { renderWithProviders } from '../../../../../testing/renderWithProviders';
import { Resource } from '../../../../core/resource';
import { unixDateFormatter } from '../../../../core/services/dates/dateServices';
import { hotelDetailStore } from '../../../../core/stores/hotelDetailStore';
import type { RoomMealPlan } from '../../hotelDetailRecords';
import { aMealPlan, aRoom, aStaticHotel } from '../hotelDetailBuilders';
import { CancellationType, RoomMealPlanTypes } from '../roomVocabulary';
import { CancellationPolicyModalBody } from './CancellationPolicyModalBody';
import { RoomCardContainer } from './RoomCardContainer';

const day = (date: number) => new Date(2030, 5, date).getTime() / 1000;
const free = { type: CancellationType.Refundable, upTo: day(10) };

const roomOnly = aMealPlan({ price: 80 });
const breakfast = aMealPlan({ price: 90, id: RoomMealPlanTypes.AccomodationAndBreakfast });
const breakfastFree = aMealPlan({
  price: 115,
  id: RoomMealPlanTypes.AccomodationAndBreakfast,
  cancellationPolicy: free,
});

beforeEach(() =>
  hotelDetailStore.setState({
    hotelDetail: new Resource({ staticData: aStaticHotel() }),
    searchPreferences: { rooms: [{ adultsNumber: 2, children: [] }], vtSubSource: '' },
  }),
);

async function showRoom(mealPlan: RoomMealPlan[], numberOfRooms = 1) {
  const onRoomSelection = jest.fn();
  const draw = (rates: RoomMealPlan[]) => (
    <RoomCardContainer room={aRoom({ mealPlan: rates, numberOfRooms })} onRoomSelection={onRoomSelection} />
  );
  const { rerender } = await renderWithProviders(draw(mealPlan));
  const book = async () => {
    await fireEvent.press(screen.getByTestId('BookThisRoom'));
    return onRoomSelection.mock.lastCall?.[0].mealPlan;
  };
  return { book, change: (rates: RoomMealPlan[]) => rerender(draw(rates)) };
}

test('a board and a policy together name the rate that is priced and booked', async () => {
  const { book, change } = await showRoom([roomOnly, breakfast, breakfastFree]);
  expect(await book()).toBe(roomOnly);
  const refund = () => screen.getByRole('radio', { name: /Free cancellation/ });
  expect(refund()).toBeDisabled();

  await fireEvent.press(screen.getByText('Breakfast included'));
  expect(screen.getByText('+ €25')).toBeOnTheScreen();
  expect(await book()).toBe(breakfast);
  await fireEvent.press(refund());
  expect(await book()).toBe(breakfastFree);
  expect(screen.getByText('€345 total, 3 nights')).toBeOnTheScreen();

  await fireEvent.press(screen.getByText('Room only'));
  expect(await book()).toBe(roomOnly);

  await change([breakfastFree]);
  expect(await book()).toBe(breakfastFree);
});

test('the same board with an extra is read out with it', async () => {
  const addOns = [{ type: 'SPA_INCLUDED', label: 'Spa access' }];
  await showRoom([roomOnly, aMealPlan({ price: 90, addOns })]);
  expect(screen.getByRole('radio', { name: 'Room only (Spa access), + €10' })).toBeOnTheScreen();
});

test('tells the rooms of the chosen rate', async () => {
  await showRoom([roomOnly], 2);
  expect(screen.getByText('2x')).toBeOnTheScreen();
  expect(screen.getByText('€240 total, 2 rooms, 3 nights')).toBeOnTheScreen();
});

test('never invents a last day of free cancellation', async () => {
  const today = unixDateFormatter.formatToDayMonthYear();
  const always = aMealPlan({ cancellationPolicy: { type: CancellationType.Refundable } });
  await showRoom([always]);
  expect(within(screen.getByTestId('RefundablePolicy')).getByText('Free cancellation')).toBeOnTheScreen();
  expect(screen.queryByText(new RegExp(today))).toBeNull();

  await renderWithProviders(
    <CancellationPolicyModalBody mealPlan={[always]} cancellationType="Refundable" />,
  );
  expect(screen.getByText(/You can cancel for free/)).toBeOnTheScreen();
  expect(screen.queryByText(/Until/)).toBeNull();
});

test('lists the fees of a rate from its free days on', async () => {
  const fee = (date: number, amount: string) => ({ from: day(date), amountRaw: 1, amount });
  const cancellationFees = [fee(10, '€50'), fee(12, '€240')];
  await renderWithProviders(
    <CancellationPolicyModalBody
      mealPlan={[aMealPlan({ cancellationPolicy: free, cancellationFees })]}
      cancellationType="Refundable"
    />,
  );
  for (const text of ['Until 10/06/2030', 'After 10/06/2030', 'After 12/06/2030', '€240']) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
});
