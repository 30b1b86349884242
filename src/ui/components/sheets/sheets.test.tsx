import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { type ComponentProps, type ContextType, useEffect } from 'react';
import { Modal } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { type AppStateStatus, appState } from '../../../platform/appState';
import { tellTouch } from '../../../platform/modalQueue';
import { Text } from '../Text';
import { CustomizableDynamicModal } from './CustomizableDynamicModal';
import { DynamicModal } from './DynamicModal';
import { isSwipedAway } from './dragEnd';
import { HalfScreenModal } from './HalfScreenModal';
import { TitleAndDescriptionModal } from './TitleAndDescriptionModal';
import { _useFullScreenModalHeight } from './useFullScreenModalHeight';

const doNothing = () => undefined;

jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual('react-native-safe-area-context'),
  initialWindowMetrics: { frame: { height: 0 } },
}));

describe('a sheet', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test('only reports the wish to close; its owner hides it', async () => {
    const onClose = jest.fn();
    const draw = (isVisible: boolean) => (
      <DynamicModal isVisible={isVisible} onClose={onClose}>
        <Text>Taxes and fees</Text>
      </DynamicModal>
    );
    const { rerender } = await renderWithProviders(draw(true));
    await act(async () => jest.advanceTimersByTime(1000));
    await fireEvent.press(screen.getByTestId('SheetBackdrop'));
    await act(async () => screen.UNSAFE_getByType(Modal).props.onRequestClose());
    expect(onClose).toHaveBeenCalledTimes(2);
    expect(screen.getByText('Taxes and fees')).toBeOnTheScreen();
    await rerender(draw(false));
    expect(screen.queryByText('Taxes and fees')).toBeNull();
    await act(async () => jest.advanceTimersByTime(1000));
    expect(screen.UNSAFE_queryByType(Modal)).toBeNull();
  });

  test.each([
    { onClose: jest.fn(), names: ['Close'] },
    { onClose: undefined, names: [] },
  ])('has a way out for who can neither swipe nor tap beside it: $names', async ({ onClose, names }) => {
    const body = { title: 'Taxes and fees' };
    await renderWithProviders(<TitleAndDescriptionModal isVisible body={body} onDismiss={onClose} />);
    const buttons = screen.queryAllByRole('button');
    expect(buttons.map((button) => button.props['aria-label'] ?? button.props.accessibilityLabel)).toEqual(
      names,
    );
    for (const button of buttons) {
      await fireEvent.press(button);
    }
    await fireEvent(screen.getByText('Taxes and fees'), 'accessibilityEscape');
    expect(onClose?.mock.calls.length ?? 2).toBe(2);
  });

  test('closes when another screen comes over its own', async () => {
    const onClose = jest.fn();
    let leave = doNothing;
    const navigation = {
      addListener: (_event: 'blur', listener: () => undefined) => {
        leave = listener;
        return doNothing;
      },
    } as unknown as ContextType<typeof NavigationContext>;
    const draw = (isVisible: boolean) => (
      <NavigationContext value={navigation}>
        <DynamicModal isVisible={isVisible} onClose={onClose} />
      </NavigationContext>
    );
    const { rerender } = await renderWithProviders(draw(true));
    leave();
    expect(onClose).toHaveBeenCalledTimes(1);
    await rerender(draw(false));
    leave();
    expect(onClose).toHaveBeenCalledTimes(1);
  });

  test('comes after the one before it, unless it opens from inside that one', async () => {
    const isShown = (text: string) => screen.queryByText(text, { includeHiddenElements: true }) !== null;
    const draw = (open: 'first' | 'second') => (
      <>
        <HalfScreenModal
          isVisible={open === 'first'}
          headerTitle="Beta features"
          headerRightItem={
            <DynamicModal isVisible>
              <Text>What they are</Text>
            </DynamicModal>
          }
          close={doNothing}
        />
        <DynamicModal isVisible={open === 'second'}>
          <Text>Sign out?</Text>
        </DynamicModal>
      </>
    );
    const { rerender } = await renderWithProviders(draw('first'));
    expect([isShown('Beta features'), isShown('What they are')]).toEqual([true, true]);
    await rerender(draw('second'));
    expect([isShown('Beta features'), isShown('Sign out?')]).toEqual([true, false]);
    while (isShown('Beta features')) {
      expect(isShown('Sign out?')).toBe(false);
      await act(async () => jest.advanceTimersByTime(10));
    }
    for (let time = 0; time < 350; time += 10) {
      await act(async () => jest.advanceTimersByTime(10));
    }
    expect(isShown('Sign out?')).toBe(true);
  });

  test('goes after the sheet that has opened from inside it: an iPhone would keep it for ever', async () => {
    const draw = (isVisible: boolean) => (
      <DynamicModal isVisible={isVisible}>
        <DynamicModal isVisible={isVisible} />
      </DynamicModal>
    );
    const { rerender } = await renderWithProviders(draw(true));
    const countModals = () => screen.UNSAFE_queryAllByType(Modal).length;
    const counts = [countModals()];
    await rerender(draw(false));
    while (counts[0] > 0) {
      await act(async () => jest.advanceTimersByTime(10));
      counts.unshift(countModals());
    }
    expect([...new Set(counts)]).toEqual([0, 1, 2]);
  });

  test('that an iPhone has dropped opens anew once the traveller touches what it should cover', async () => {
    const onOpen = jest.fn();
    const Content = () => {
      useEffect(onOpen, []);
      return <Text>No internet connection</Text>;
    };
    await renderWithProviders(
      <DynamicModal isVisible>
        <Content />
      </DynamicModal>,
    );
    const touchApp = () => act(async () => tellTouch());
    // The second tap of a double tap.
    await touchApp();
    await act(async () => jest.advanceTimersByTime(3000));
    await fireEvent(screen.getByText('No internet connection'), 'touchStart');
    await touchApp();
    expect(onOpen).toHaveBeenCalledTimes(1);
    await touchApp();
    expect(onOpen).toHaveBeenCalledTimes(2);
    expect(screen.getByText('No internet connection')).toBeOnTheScreen();
  });

  test('lies under a shield until the double tap is over that may have opened it', async () => {
    await renderWithProviders(<DynamicModal isVisible />);
    const shield = () => screen.queryByTestId('ArrivalShield');
    expect(shield()).toBeOnTheScreen();
    await act(async () => jest.advanceTimersByTime(300));
    expect(shield()).toBeNull();
  });

  test('takes a double tap on the button that closes it as one', async () => {
    const onPress = jest.fn();
    const draw = (isVisible: boolean) => (
      <DynamicModal isVisible={isVisible}>
        <Text onPress={onPress}>Sign out</Text>
      </DynamicModal>
    );
    const { rerender } = await renderWithProviders(draw(true));
    await fireEvent.press(screen.getByText('Sign out'));
    await rerender(draw(false));
    await fireEvent.press(screen.getByText('Sign out', { includeHiddenElements: true }));
    expect(onPress).toHaveBeenCalledTimes(1);
  });

  test.each([
    { distance: 300, velocity: 0, isAway: true },
    { distance: 40, velocity: 900, isAway: true },
    { distance: 100, velocity: 0, isAway: false },
    { distance: 300, velocity: -1500, isAway: false },
    { distance: 0, velocity: 3000, isAway: false },
  ])('let go $distance down at $velocity closes: $isAway', ({ distance, velocity, isAway }) => {
    expect(isSwipedAway(distance, velocity, 412)).toBe(isAway);
  });
});

describe('CustomizableDynamicModal', () => {
  const draw = (props: Partial<ComponentProps<typeof CustomizableDynamicModal>>) =>
    renderWithProviders(
      <CustomizableDynamicModal isVisible body={{ title: 'Leave?' }} testID="Leave" {...props} />,
    );

  const yes = { label: 'Yes', onPress: doNothing };
  const no = { label: 'No', onPress: doNothing };

  test.each([
    { callToActions: { primary: yes, secondary: no }, ids: ['LeavePrimaryCTA', 'LeaveSecondaryCTA'] },
    { callToActions: { secondary: no }, ids: ['LeaveSecondaryCTA'] },
    {
      callToActions: { primary: <Text testID="own">Yes</Text>, secondary: no },
      ids: ['own', 'LeaveSecondaryCTA'],
    },
    { callToActions: {}, ids: [] },
  ])('draws the buttons $ids', async ({ callToActions, ids }) => {
    await draw({ callToActions });
    expect(screen.queryAllByTestId(/CTA$|^own$/).map(({ props }) => props.testID)).toEqual(ids);
  });

  test.each([
    { dismissOnBackground: true, calls: 1 },
    { dismissOnBackground: false, calls: 0 },
  ])(
    'asks to close in the background only when told so ($dismissOnBackground)',
    async ({ calls, ...props }) => {
      let report: (state: AppStateStatus) => void = doNothing;
      jest.spyOn(appState, 'subscribe').mockImplementation((listener) => {
        report = listener;
        return doNothing;
      });
      const onDismiss = jest.fn();
      await draw({ ...props, onDismiss });
      await act(async () => report('background'));
      expect(onDismiss).toHaveBeenCalledTimes(calls);
    },
  );
});

test('a sheet without a picture keeps the normal title', async () => {
  await renderWithProviders(
    <TitleAndDescriptionModal isVisible body={{ title: 'Leave?', shouldUseBiggerTitle: true }} />,
  );
  expect(screen.getByText('Leave?')).toHaveStyle({ fontSize: 18 });
});

test('the title bar of a picker closes it', async () => {
  const close = jest.fn();
  await renderWithProviders(<HalfScreenModal isVisible headerTitle="Cabin class" close={close} />);
  await fireEvent.press(screen.getByTestId('ModalHeaderClosePressableTestID'));
  expect(close).toHaveBeenCalledTimes(1);
  expect(screen.getByTestId('HalfScreenModalContainerViewTestID')).toHaveStyle({ height: 412 });
});

test.each([
  { isAndroid: false, top: 47, height: 753 },
  { isAndroid: true, top: 24, height: 776 },
  { isAndroid: true, top: 0, height: 752 },
  { isAndroid: true, top: 24, initialHeight: 820, height: 796 },
])(
  'a full-screen sheet is $height high below an inset of $top',
  async ({ isAndroid, top, initialHeight, height }) => {
    Object.assign(initialWindowMetrics?.frame ?? {}, { height: initialHeight });
    const device = { isAndroid: () => isAndroid, getWindowHeight: () => 800 };
    const metrics = {
      frame: { x: 0, y: 0, width: 390, height: 800 },
      insets: { top, bottom: 0, left: 0, right: 0 },
    };
    const { result } = await renderHook(() => _useFullScreenModalHeight(device), {
      wrapper: ({ children }) => <SafeAreaProvider initialMetrics={metrics}>{children}</SafeAreaProvider>,
    });
    expect(result.current).toBe(height);
  },
);
