import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { GestureDetector, State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import Animated from 'react-native-reanimated';
import { playHaptic } from '../../../platform/haptics';
import { Color } from '../../tokens/color';
import { ShadowType } from '../../tokens/shadows';
import { ShadowView } from '../ShadowView';
import { CallToActionWithShadow } from './CallToActionWithShadow';
import {
  CallToActionWithShadowAndIcon,
  CallToActionWithShadowAndIconType,
} from './CallToActionWithShadowAndIcon';
import { PressableWithFeedback } from './PressableWithFeedback';
import { useTappingGestureWithAnimation } from './useTappingGestureWithAnimation';

jest.mock('../../../platform/haptics');

describe('CallToActionWithShadow', () => {
  test.each([
    { state: {}, presses: 1 },
    { state: { disabled: true }, presses: 0 },
    { state: { loading: true }, presses: 0 },
  ])('answers $presses taps when $state', async ({ state, presses }) => {
    const onPress = jest.fn();
    await render(<CallToActionWithShadow title="Continue" onPress={onPress} {...state} />);
    await fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
    expect(onPress).toHaveBeenCalledTimes(presses);
  });

  test('shows a spinner in place of the title while loading', async () => {
    await render(<CallToActionWithShadow title="Continue" onPress={jest.fn()} loading />);
    expect(screen.getByRole('progressbar')).toBeOnTheScreen();
    expect(screen.queryByText('Continue')).toBeNull();
  });
});

describe('CallToActionWithShadowAndIcon', () => {
  test.each([
    { value: '0800 123', label: 'Call 0800 123' },
    { value: '', label: 'Call %@' },
  ])('titles itself "$label"', async ({ value, label }) => {
    await render(
      <CallToActionWithShadowAndIcon
        titleKey="app.dp.booking_assistance.modal.cta.value"
        value={value}
        icon="phone"
        type={CallToActionWithShadowAndIconType.primary}
        onPress={jest.fn()}
      />,
    );
    expect(screen.getByText(label)).toBeOnTheScreen();
  });
});

describe('ShadowView', () => {
  test.each([
    { borderless: false, borderWidth: 1, borderRadius: 8 },
    { borderless: true, borderWidth: undefined, borderRadius: undefined },
  ])('draws the border of its shadow unless borderless ($borderless)', async ({ borderless, ...border }) => {
    await render(
      <ShadowView type={ShadowType.shadow6} borderRadius={8} borderless={borderless} testID="card" />,
    );
    const { borderWidth, borderRadius, boxShadow } = StyleSheet.flatten(
      screen.getByTestId('card').props.style,
    );
    expect({ borderWidth, borderRadius }).toEqual(border);
    expect(boxShadow).toContain(Color.gray1000);
  });
});

describe('PressableWithFeedback', () => {
  test('ticks before it answers, and does neither while disabled', async () => {
    const order: string[] = [];
    jest.mocked(playHaptic).mockImplementation((name) => order.push(name));
    const onPress = () => order.push('press');
    const { rerender } = await render(<PressableWithFeedback testID="tile" onPress={onPress} />);
    await fireEvent.press(screen.getByTestId('tile'));
    await rerender(<PressableWithFeedback testID="tile" onPress={onPress} disabled />);
    await fireEvent.press(screen.getByTestId('tile'));
    expect(order).toEqual(['impactLight', 'press']);
  });
});

describe('useTappingGestureWithAnimation', () => {
  function Tile({ onPress }: { onPress: () => void }) {
    const { tapGesture, tapGestureAnimationStyle } = useTappingGestureWithAnimation(onPress);
    return (
      <GestureDetector gesture={tapGesture.withTestId('tap')}>
        <Animated.View style={tapGestureAnimationStyle} />
      </GestureDetector>
    );
  }

  test.each([
    { end: State.END, presses: 1 },
    { end: State.CANCELLED, presses: 0 },
  ])('answers a finished tap only ($end)', async ({ end, presses }) => {
    const onPress = jest.fn();
    await render(<Tile onPress={onPress} />);
    fireGestureHandler(getByGestureTestId('tap'), [
      { state: State.BEGAN },
      { state: State.ACTIVE },
      { state: end },
    ]);
    await Promise.resolve();
    expect(onPress).toHaveBeenCalledTimes(presses);
  });
});
