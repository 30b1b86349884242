import './registrationRoot';
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderWithProviders } from '../../testing/renderWithProviders';
import { lazyScreen } from '../navigation/lazyScreen';
import { ScreenErrorBoundary } from './ScreenErrorBoundary';

test('a screen whose code could not be loaded opens at the next attempt', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const load = jest
    .fn<Promise<{ default: () => React.JSX.Element }>, []>()
    .mockRejectedValueOnce(new Error('no connection'))
    .mockResolvedValue({ default: () => <Text>The screen</Text> });
  const Screen = lazyScreen(load);
  await renderWithProviders(
    <ScreenErrorBoundary>
      <Screen />
    </ScreenErrorBoundary>,
  );
  await fireEvent.press(await screen.findByText('Retry'));
  expect(await screen.findByText('The screen')).toBeOnTheScreen();
});
