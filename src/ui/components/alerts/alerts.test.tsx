import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from '../Text';
import { AlertBox, type AlertBoxProps } from './AlertBox';
import { AlertType } from './alertType';

const body = 'Check in opens two days before departure.';
const renderBox = (properties: Partial<AlertBoxProps> = {}) =>
  render(
    <AlertBox type={AlertType.informative} title="Check-in" body={body} testID="Trip" {...properties}>
      <Text>Details</Text>
    </AlertBox>,
  );

test('a collapsible box expands and collapses with a tap and tells so', async () => {
  const onExpand = jest.fn();
  await renderBox({ collapsible: true, collapsedBodyLines: 2, onExpand });
  expect(screen.getByText(body).props.numberOfLines).toBe(2);
  expect(screen.queryByText('Details')).toBeNull();
  await fireEvent.press(screen.getByText('Check-in'));
  expect(screen.getByText(body).props.numberOfLines).toBeUndefined();
  expect(screen.getByText('Details')).toBeOnTheScreen();
  await fireEvent.press(screen.getByLabelText('Show less'));
  expect(screen.queryByText('Details')).toBeNull();
  expect(onExpand.mock.calls).toEqual([[true], [false]]);
});

test('a box that is not collapsible shows everything and ignores taps', async () => {
  await renderBox({ isInitiallyCollapsed: true });
  await fireEvent.press(screen.getByText('Check-in'));
  expect(screen.getByText('Details')).toBeOnTheScreen();
});

test.each([
  { ctaAsButton: false, ctaDisabled: false, presses: 1 },
  { ctaAsButton: false, ctaDisabled: true, presses: 0 },
  { ctaAsButton: true, ctaDisabled: false, presses: 1 },
  { ctaAsButton: true, ctaDisabled: true, presses: 0 },
])('the call to action answers $presses times: %p', async ({ presses, ...properties }) => {
  const ctaOnPress = jest.fn();
  await renderBox({ ctaKey: 'mobile_app.general.error.retry.cta', ctaOnPress, ...properties });
  await fireEvent.press(screen.getByText('Retry'));
  expect(ctaOnPress).toHaveBeenCalledTimes(presses);
});
