import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { type Toast, ToastNotificationType } from '../../../core/services/events/toast';
import { clipboard } from '../../../platform/clipboard';
import { ToastNotification } from './ToastNotification';
import { useCopyToast } from './useCopyToast';
import { useToastNotification } from './useToastNotification';

jest.mock('../../../platform/clipboard', () => ({
  clipboard: { setString: jest.fn(), getString: jest.fn() },
}));

describe('ToastNotification', () => {
  test('keeps a tap on its link apart from a tap on itself', async () => {
    const onPress = jest.fn();
    const onLinkPress = jest.fn();
    await render(
      <ToastNotification
        visible
        message="Saved"
        linkText="View"
        onLinkPress={onLinkPress}
        onPress={onPress}
      />,
    );
    await fireEvent.press(screen.getByText('View'));
    expect([onLinkPress.mock.calls.length, onPress.mock.calls.length]).toEqual([1, 0]);
    await fireEvent.press(screen.getByText('Saved'));
    expect([onLinkPress.mock.calls.length, onPress.mock.calls.length]).toEqual([1, 1]);
  });

  test('stays at a tap while something is going on', async () => {
    const onPress = jest.fn();
    await render(
      <ToastNotification visible type={ToastNotificationType.loading} message="Deleting" onPress={onPress} />,
    );
    await fireEvent.press(screen.getByText('Deleting'));
    expect(onPress).not.toHaveBeenCalled();
  });

  test('shows no link without something to do', async () => {
    await render(<ToastNotification visible message="Saved" linkText="View" onPress={jest.fn()} />);
    expect(screen.queryByText('View')).toBeNull();
  });
});

describe('useToastNotification', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const setUp = async () => {
    const { result } = await renderHook(() => useToastNotification());
    return {
      current: () => result.current[0]?.message ?? null,
      show: (toast: Toast) => act(async () => result.current[1](toast)),
      hide: () => act(async () => result.current[2]()),
      wait: (time: number) => act(async () => jest.advanceTimersByTime(time)),
    };
  };

  test('gives every toast its full time, counted from its own showing', async () => {
    const { current, show, wait } = await setUp();
    await show({ message: 'first' });
    await wait(1000);
    await show({ message: 'second' });
    await wait(4999);
    expect(current()).toBe('second');
    await wait(1);
    expect(current()).toBeNull();
  });

  test('leaves what is going on until the next toast', async () => {
    const { current, show, wait } = await setUp();
    await show({ message: 'deleting', type: ToastNotificationType.loading });
    await wait(60_000);
    expect(current()).toBe('deleting');
    await show({ message: 'deleted' });
    await wait(5000);
    expect(current()).toBeNull();
  });

  test('forgets the timer of a toast that was hidden', async () => {
    const { current, show, hide, wait } = await setUp();
    await show({ message: 'first' });
    await wait(3000);
    await hide();
    expect(current()).toBeNull();
    await show({ message: 'second' });
    await wait(3000);
    expect(current()).toBe('second');
  });
});

describe('useCopyToast', () => {
  test.each([
    { text: 'ABC123', read: async () => 'ABC123', type: ToastNotificationType.success, message: 'Copied!' },
    { text: undefined, read: async () => '', type: ToastNotificationType.success, message: 'Copied!' },
    {
      text: 'ABC123',
      read: async () => 'other',
      type: ToastNotificationType.error,
      message: "Can't copy. Please try again.",
    },
    {
      text: 'ABC123',
      read: async () => Promise.reject(new Error('refused')),
      type: ToastNotificationType.error,
      message: "Can't copy. Please try again.",
    },
  ])('says "$message" after copying $text', async ({ text, read, ...toast }) => {
    jest.mocked(clipboard.getString).mockImplementation(read);
    const { result } = await renderHook(() => useCopyToast());
    await act(async () => result.current[1](text));
    expect(clipboard.setString).toHaveBeenLastCalledWith(text ?? '');
    expect(result.current[0]).toEqual(toast);
  });
});
