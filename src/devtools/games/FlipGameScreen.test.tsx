import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '../../../testing/renderWithProviders';
import FlipGameScreen from './FlipGameScreen';

const press = (name: string) => fireEvent.press(screen.getByLabelText(name));
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
/** The best score is read first, then the spinner goes. */
const waitForCards = async () => {
  await wait(0);
  await wait(500);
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
  await renderWithProviders(<FlipGameScreen />);
  await waitForCards();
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
