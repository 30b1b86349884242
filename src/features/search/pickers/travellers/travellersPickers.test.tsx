import { fireEvent, screen } from '@testing-library/react-native';
import { isFormShown, renderSelector } from '../../../../../testing/renderSelector';
import { aRoom } from '../../model/searchBuilders';
import { DatesSelectionType } from '../../model/searchVocabulary';
import type { SearchRoutes } from '../../routes';
import TravellersPickerScreen from './TravellersPickerScreen';
import TravellersRoomsPickerScreen from './TravellersRoomsPickerScreen';

const save = jest.fn();
const tap = (id: string) => fireEvent.press(screen.getByTestId(id));
const isDisabled = (id: string) => screen.getByTestId(id).props.accessibilityState?.disabled === true;

beforeEach(() => save.mockClear());

describe('a search without rooms', () => {
  const open = async (changes: Partial<SearchRoutes['TravellersSelector']> = {}) => {
    const params = { vtSubSource: 'S01', onUpdateTravellers: save, ...changes };
    await renderSelector('TravellersSelector', TravellersPickerScreen, params);
  };
  const confirm = () => tap('TravellersSelectorScreenCallToActionTestID');

  test('asks for the age of every child', async () => {
    await open({ travellers: [aRoom(1, 7)] });
    await tap('IncreaseButtonRoom1ChildSelectorTestID');
    await confirm();
    expect(screen.getByText("Children's age required")).toBeOnTheScreen();
    await fireEvent.press(screen.getByRole('button', { name: 'Child 2, Add a child' }));
    await fireEvent.press(screen.getByRole('radio', { name: '5 years' }));
    await confirm();
    expect(save.mock.calls).toEqual([[[aRoom(1, 7, 5)], 'S01']]);
    expect(isFormShown()).toBe(true);
  });

  test('takes no more infants than adults', async () => {
    await open({ travellers: [aRoom(1, 0, 1), aRoom(1)], maxPassengers: 9 });
    await confirm();
    expect(screen.getByText('Unaccompanied infant(s)')).toBeOnTheScreen();
    await tap('IncreaseButtonRoom1AdultSelectorTestID');
    await confirm();
    expect(save.mock.calls).toEqual([[[aRoom(2, 0, 1)], 'S01']]);
  });

  test('ends at the largest number of travellers', async () => {
    await open({ travellers: [aRoom(3, 5)] });
    await tap('IncreaseButtonRoom1AdultSelectorTestID');
    expect(isDisabled('IncreaseButtonRoom1AdultSelectorTestID')).toBe(true);
    expect(isDisabled('IncreaseButtonRoom1ChildSelectorTestID')).toBe(true);
  });
});

describe('a search with rooms', () => {
  const open = async (changes: Partial<SearchRoutes['TravellersRoomsSelector']>) => {
    await renderSelector('TravellersRoomsSelector', TravellersRoomsPickerScreen, {
      productType: 'dp',
      vtSubSource: 'S01',
      datesSelectionType: DatesSelectionType.Calendar,
      onUpdateSearchMask: save,
      ...changes,
    });
  };
  const apply = () => tap('ApplyRoomPickerScreenCTA');

  test('adds and removes rooms; those behind move up, and every child has an age', async () => {
    await open({ travellers: [aRoom(3), aRoom(1, 4)] });
    expect(screen.queryByRole('button', { name: 'Remove: Room 1' })).toBeNull();
    await tap('AddRoomCTA');
    await tap('IncreaseButtonRoom3AdultSelectorTestID');
    await fireEvent.press(screen.getByRole('button', { name: 'Remove: Room 2' }));
    await tap('IncreaseButtonRoom2ChildSelectorTestID');
    await apply();
    expect(screen.getByText("Children's age required")).toBeOnTheScreen();
    await tap('DecreaseButtonRoom2ChildSelectorTestID');
    await apply();
    expect(save.mock.calls).toEqual([[[aRoom(3), aRoom(2)], 'S01']]);
    expect(isFormShown()).toBe(true);
  });

  test('has one limit for all rooms', async () => {
    await open({ travellers: [aRoom(5), aRoom(4)] });
    expect(screen.queryByTestId('AddRoomCTA')).toBeNull();
    expect(isDisabled('IncreaseButtonRoom1AdultSelectorTestID')).toBe(true);
    await fireEvent.press(screen.getByRole('button', { name: 'Remove: Room 2' }));
    expect(screen.getByTestId('AddRoomCTA')).toBeOnTheScreen();
    expect(isDisabled('IncreaseButtonRoom1AdultSelectorTestID')).toBe(false);
  });

  test('keeps one room while the dates are flexible', async () => {
    await open({ travellers: [aRoom(2)], datesSelectionType: DatesSelectionType.FlexibleDates });
    await tap('AddRoomCTA');
    expect(screen.getByText(/you can only select 1 room/)).toBeOnTheScreen();
    expect(screen.queryByText('Room 2')).toBeNull();
  });

  test.each([
    { productType: 'dp', saved: 0 },
    { productType: 'hotel', saved: 1 },
  ] as const)('$productType: one adult with two infants in a room', async ({ productType, saved }) => {
    await open({ productType, travellers: [aRoom(2), aRoom(1, 0, 1)] });
    await apply();
    expect(save).toHaveBeenCalledTimes(saved);
    expect(screen.queryAllByText('Unaccompanied infants')).toHaveLength(1 - saved);
  });
});
