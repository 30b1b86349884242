import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderWithProviders } from '../../../testing/renderWithProviders';
import { navigationService } from '../../navigation/navigationService';
import { RootStack } from '../../navigation/rootStack';
import FlipGameScreen from './FlipGameScreen';

const press = (name: string) => fireEvent.press(screen.getByLabelText(name));
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
/** The best score is read first, then the spinner goes. */
const waitForCards = async () => {
  await wait(0);
  await wait(500);
};

const start = async () => {
  await renderWithProviders(
    <NavigationContainer ref={navigationService.navigationRef}>
      <RootStack.Navigator screenOptions={{ animation: 'none' }}>
        <RootStack.Screen name="TrumkeloScreen" component={FlipGameScreen} />
        <RootStack.Screen name="BookingsHelpScreen">{() => <Text>answers</Text>}</RootStack.Screen>
      </RootStack.Navigator>
    </NavigationContainer>,
  );
  await waitForCards();
};

beforeEach(() => {
  jest.useFakeTimers();
  // Leaves the cards in the order of the motifs, each with an id of its own.
  let count = 0;
  jest.spyOn(Math, 'random').mockImplementation(() => 0.999 + (count++ % 1000) * 1e-7);
});

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('a new game is left alone by the cards that waited to be covered in the last one', async () => {
  await start();
  await press('1');
  await press('2');
  expect(screen.getByText('Score: 1')).toBeOnTheScreen();

  await press('Play again');
  await waitForCards();
  expect(screen.getByText('Score: 0')).toBeOnTheScreen();
  await press('1');
  await wait(1500);
  expect(screen.getByLabelText('1, FlashSales')).toBeOnTheScreen();
  await press('7');
  await wait(1500);
  expect(screen.getByLabelText('7, FlashSales')).toBeOnTheScreen();
  expect(screen.getByText('Score: 1')).toBeOnTheScreen();
});

test('who has won hears of it in the game, not over the screen of a link', async () => {
  await start();
  for (const place of [1, 2, 3, 4, 5, 6]) {
    await press(String(place));
    await press(String(place + 6));
    await wait(1000);
  }
  expect(screen.getByText('You won with 6 moves!')).toBeOnTheScreen();
  await act(async () => navigationService.navigate('BookingsHelpScreen', { screenTrigger: '' }));
  await wait(1000);
  expect(screen.queryByText('You won with 6 moves!')).toBeNull();
});
