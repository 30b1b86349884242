import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { ActionItem, ActionItemType, ConfirmationCodeBox } from './ActionItem';
import { useUrlNavigation } from './useUrlNavigation';

test.each([
  { state: 'active', disabled: false, presses: 1 },
  { state: 'disabled', disabled: true, presses: 0 },
])('a row that is $state answers $presses times to a tap', async ({ disabled, presses }) => {
  const onPress = jest.fn();
  await render(<ConfirmationCodeBox label="PNR" content="QK7P2X" disabled={disabled} onPress={onPress} />);
  await fireEvent.press(screen.getByText('QK7P2X'));
  expect(onPress).toHaveBeenCalledTimes(presses);
});

test('a row without an action is no button', async () => {
  await render(<ActionItem label="PNR" iconSource="code" action={ActionItemType.None} onPress={jest.fn()} />);
  expect(screen.queryByRole('button')).toBeNull();
});

test('a reference that nobody copies is a disabled button', async () => {
  await render(<ConfirmationCodeBox label="PNR" content="QK7P2X" />);
  expect(screen.getByRole('button')).toBeDisabled();
});

describe('useUrlNavigation', () => {
  const pause = () => new Promise((resolve) => setTimeout(resolve));

  const setUp = async (answer: () => Promise<boolean>) => {
    const opener = {
      canOpen: jest.fn(async () => {
        await pause();
        return answer();
      }),
      open: jest.fn(async () => Promise.reject(new Error('refused'))),
    };
    const hook = await renderHook(
      ({ address }: { address?: string }) => useUrlNavigation(address, [address], opener),
      { initialProps: { address: 'tel:+441234' } as { address?: string } },
    );
    await act(pause);
    return { opener, ...hook };
  };

  test('opens an address that the device can open, and stands its refusal', async () => {
    const { opener, result, rerender } = await setUp(async () => true);
    await act(async () => result.current[0]());
    expect(opener.open).toHaveBeenCalledWith('tel:+441234');
    await rerender({ address: undefined });
    expect(result.current[1]).toBe(false);
  });

  test.each([async () => false, async () => Promise.reject(new Error('no answer'))])(
    'does nothing where the device can not',
    async (canOpen) => {
      const { opener, result } = await setUp(canOpen);
      await act(async () => result.current[0]());
      expect(opener.open).not.toHaveBeenCalled();
    },
  );
});
