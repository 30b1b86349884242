import './registrationRoot';
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderWithProviders } from '../../testing/renderWithProviders';
import { lazyScreen } from '../navigation/lazyScreen';
import { ScreenErrorBoundary } from './ScreenErrorBoundary';

test('a screen whose code could not be loaded leads back, and opens at the next attempt', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const load = jest
    .fn<Promise<{ default: () => React.JSX.Element }>, []>()
    .mockRejectedValueOnce(new Error('no connection'))
    .mockResolvedValue({ default: () => <Text>The screen</Text> });
  const Screen = lazyScreen(load);
  const goBack = jest.fn();
  await renderWithProviders(
    <ScreenErrorBoundary onBackPress={goBack}>
      <Screen />
    </ScreenErrorBoundary>,
  );
  await fireEvent.press(await screen.findByRole('button', { name: 'Go back' }));
  expect(goBack).toHaveBeenCalledTimes(1);
  await fireEvent.press(screen.getByText('Retry'));
  expect(await screen.findByText('The screen')).toBeOnTheScreen();
});
