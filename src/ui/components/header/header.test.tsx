import { fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, Platform, StyleSheet } from 'react-native';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { Color } from '../../tokens/color';
import { BasicCustomHeader } from './BasicCustomHeader';
import { HeaderBackArrow } from './HeaderBackArrow';
import { HeaderBackCancel } from './HeaderBackCancel';
import { HeaderRightIconButton } from './HeaderRightIconButton';
import { HeaderBackType } from './headerBackType';
import { getHeaderBackOption } from './headerOptions';
import { ModalHeader } from './ModalHeader';

const doNothing = () => undefined;

describe('getHeaderBackOption', () => {
  test('gives the picture of the back button, or an element of its own when the screen handles the tap', () => {
    expect(getHeaderBackOption(HeaderBackType.cross)).toEqual({
      headerBackImage: expect.any(Function),
      headerBackAccessibilityLabel: 'Close',
    });
    expect(Object.keys(getHeaderBackOption(HeaderBackType.cross, doNothing))).toEqual(['headerLeft']);
  });

  test.each([
    [HeaderBackType.arrow, 'HeaderBackArrow'],
    [HeaderBackType.cross, 'HeaderBackCross'],
    [HeaderBackType.cancel, 'CancelTextTestID'],
  ])('draws type %p', async (type, testID) => {
    const BackImage = getHeaderBackOption(type).headerBackImage ?? (() => null);
    await render(<BackImage tintColor={Color.gray800} />);
    expect(screen.getByTestId(testID)).toBeOnTheScreen();
  });
});

describe('HeaderBackArrow', () => {
  afterEach(() => jest.restoreAllMocks());

  test.each([
    { os: 'ios' as const, useHorizontalMargin: true, marginLeft: 16 },
    { os: 'android' as const, useHorizontalMargin: true, marginLeft: 8 },
    { os: 'android' as const, useHorizontalMargin: false, marginLeft: 0 },
  ])('stands $marginLeft from the edge on $os', async ({ os, useHorizontalMargin, marginLeft }) => {
    jest.replaceProperty(Platform, 'OS', os);
    jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 375, height: 800, scale: 2, fontScale: 1 });
    await render(<HeaderBackArrow useHorizontalMargin={useHorizontalMargin} />);
    expect(StyleSheet.flatten(screen.getByTestId('HeaderBackArrow').props.style)).toMatchObject({
      marginLeft,
    });
  });
});

test('a disabled cancel is grey and inert', async () => {
  const onClose = jest.fn();
  await render(<HeaderBackCancel disabled closeCallBack={onClose} />);
  await fireEvent.press(screen.getByText('Cancel'));
  expect(onClose).not.toHaveBeenCalled();
  expect(screen.getByText('Cancel')).toHaveStyle({ color: Color.gray200 });
});

test.each([
  [undefined, 'HeaderRightIcon'],
  ['TripHeader', 'TripHeaderHeaderRightIcon'],
])('an icon button named %p is found as %p', async (testID, found) => {
  await render(<HeaderRightIconButton source="share" label="Share" testID={testID} onPress={doNothing} />);
  expect(screen.getByTestId(found)).toBeOnTheScreen();
});

test('a sheet is closed by the button in its title bar', async () => {
  const onClose = jest.fn();
  await render(<ModalHeader title="Filters" onCloseTap={onClose} />);
  await fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('a custom header shows the buttons that have something to do', async () => {
  const { rerender } = await renderWithProviders(<BasicCustomHeader titleKey="app.general.close" />);
  expect(screen.queryAllByRole('button')).toHaveLength(0);
  await rerender(<BasicCustomHeader titleKey="app.general.close" onRightButtonPress={doNothing} />);
  expect(screen.getByRole('button', { name: 'Save' })).toBeOnTheScreen();
  expect(screen.queryByTestId('backButtonHeaderRightIcon')).toBeNull();
});
