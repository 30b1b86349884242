import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { renderWithProviders } from '../../../../../testing/renderWithProviders';
import { diContainer } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import { getNewTour } from '../creation/getNewTour';
import { rome } from '../tourBuilders';
import { tourPlannerStore } from '../tourPlannerStore';
import TourPlannerSearchScreen from './TourPlannerSearchScreen';

jest.mock('../creation/getNewTour');
const createTour = jest.mocked(getNewTour);

const replace = jest.fn();
let chooseDestination: (destination: typeof rome) => void;
const navigate = jest.fn((_name, { onSearchLocationSave }) => {
  chooseDestination = onSearchLocationSave;
});
diContainer.register(ServiceKeys.NavigationService, () => ({ navigate, replace }) as never);

let leave: () => void;
const isFocused = jest.fn(() => true);
const navigation = {
  isFocused,
  addListener: (_event: string, listener: () => void) => {
    leave = listener;
    return () => undefined;
  },
};

const press = (label: string) => act(async () => fireEvent.press(screen.getByText(label)));

async function fillIn() {
  await renderWithProviders(
    <TourPlannerSearchScreen
      {...({ navigation } as unknown as ComponentProps<typeof TourPlannerSearchScreen>)}
    />,
  );
  await press('Choose a destination');
  await act(async () => chooseDestination(rome));
  await press('Family');
}

beforeEach(() => jest.clearAllMocks());

test('an empty form names both gaps and asks for nothing; each is gone once it is filled', async () => {
  await renderWithProviders(
    <TourPlannerSearchScreen
      {...({ navigation } as unknown as ComponentProps<typeof TourPlannerSearchScreen>)}
    />,
  );
  await press('Create itinerary');
  expect(screen.getAllByText('Choose a destination')).toHaveLength(2);
  await press('Nightlife');
  expect(screen.queryByText('Select at least 1 category')).toBeNull();
  expect(screen.getAllByText('Choose a destination')).toHaveLength(2);
  expect(createTour).not.toHaveBeenCalled();
});

test('the new tour takes the place of the form', async () => {
  createTour.mockResolvedValue('7');
  await fillIn();
  await press('Create itinerary');
  expect(replace).toHaveBeenCalledWith('TourDetailsName', { tourId: '7' });
});

test('a failure keeps what was entered and says so', async () => {
  createTour.mockRejectedValue(undefined);
  await fillIn();
  await press('Create itinerary');
  expect(await screen.findByText(/Something went wrong/)).toBeTruthy();
  expect(screen.getByText('Rome, Italy')).toBeTruthy();
  expect(replace).not.toHaveBeenCalled();
});

test('who leaves meanwhile cancels the request, and no tour opens over the next screen', async () => {
  const cancel = jest.fn();
  let finish = (_id: string) => {};
  createTour.mockReturnValue(
    new Promise((resolve) => {
      finish = resolve;
    }),
  );
  await fillIn();
  await press('Create itinerary');
  tourPlannerStore.setState({ networkingClientCancelToken: { token: {} as never, cancel } });
  leave();
  isFocused.mockReturnValue(false);
  await act(async () => finish('7'));
  expect(cancel).toHaveBeenCalledTimes(1);
  expect(replace).not.toHaveBeenCalled();
});
