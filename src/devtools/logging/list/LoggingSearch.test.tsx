import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { LoggingSearch } from './LoggingSearch';

test('tells the text once it has settled, and never after it has closed', async () => {
  jest.useFakeTimers();
  const onChangeText = jest.fn();
  const { unmount } = await renderWithProviders(<LoggingSearch onChangeText={onChangeText} />);
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Type to search...'), text);
  await type('k');
  jest.advanceTimersByTime(400);
  await type('ke');
  jest.advanceTimersByTime(499);
  expect(onChangeText).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(onChangeText.mock.calls).toEqual([['ke']]);

  await type('kest');
  await unmount();
  jest.advanceTimersByTime(1000);
  expect(onChangeText).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
