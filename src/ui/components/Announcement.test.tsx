import { act, render } from '@testing-library/react-native';
import { AccessibilityInfo, View } from 'react-native';
import { Announcement } from './Announcement';
import { Text } from './Text';
import { ToastNotification } from './toast/ToastNotification';

test('iPhones say what appears and changes, each text once, and leave values alone until they change', async () => {
  jest.useFakeTimers();
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockImplementation();
  const draw = (results: number, adults: string, toast: string) => (
    <View>
      <Text>Flights</Text>
      <Text aria-live="polite">{results} results</Text>
      <Text aria-live="polite">{results} results</Text>
      <Announcement text={adults} isNew={false} />
      <ToastNotification visible={toast !== ''} message={toast} onPress={() => undefined} />
    </View>
  );
  const { rerender } = await render(draw(57, 'Adults: 1', ''));
  await rerender(draw(57, 'Adults: 2', ''));
  await rerender(draw(12, 'Adults: 2', 'Saved'));
  await act(async () => jest.advanceTimersByTime(5000));
  expect(say.mock.calls.map(([text]) => text)).toEqual(['57 results', 'Adults: 2', '12 results', 'Saved']);
  jest.useRealTimers();
});
