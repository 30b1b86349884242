import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Color } from '../../tokens/color';
import { ChipsWithIconsList, type ChipsWithIconsListProps } from './ChipsWithIconsList';
import { ChipWithIconAndLabelType, ChipWithIconsAndLabels } from './ChipWithIconsAndLabels';
import { ChipWithStateAndClearButton } from './ChipWithStateAndClearButton';
import { ChipWithIconType } from './chipWithIcon';

const doNothing = () => undefined;
const styleOf = (testID: string) => StyleSheet.flatten(screen.getByTestId(testID).props.style);

describe('ChipWithIconsAndLabels', () => {
  test("widens its icons with the last picture's shape", async () => {
    await render(
      <ChipWithIconsAndLabels
        type={ChipWithIconAndLabelType.light}
        iconsAndLabels={[{ icon: { uri: 'https://pictures.example/wide.png' }, label: 'Hotel' }]}
        onPress={doNothing}
      />,
    );
    expect(styleOf('ChipImage')).toMatchObject({ width: 16, height: 16 });
    const picture = screen.getByTestId('ChipImage').findByProps({ contentFit: 'contain' });
    await fireEvent(picture, 'load', { source: { width: 200, height: 100 } });
    expect(styleOf('ChipImage')).toMatchObject({ width: 32, height: 16 });
  });

  test.each([
    { onPress: doNothing, touchableDisabled: false, buttons: 1 },
    { onPress: doNothing, touchableDisabled: true, buttons: 0 },
    { onPress: undefined, touchableDisabled: false, buttons: 0 },
  ])('is a button only when it answers: %p', async ({ buttons, ...properties }) => {
    await render(
      <ChipWithIconsAndLabels
        type={ChipWithIconAndLabelType.light}
        iconsAndLabels={[{ icon: 'hotel', label: 'Hotel' }]}
        {...properties}
      />,
    );
    expect(screen.queryAllByRole('button')).toHaveLength(buttons);
  });
});

describe('ChipsWithIconsList', () => {
  const renderMonths = (properties: Partial<ChipsWithIconsListProps<string>> = {}) =>
    render(
      <ChipsWithIconsList
        type={ChipWithIconType.Square}
        items={['June', 'July', 'August', 'September']}
        selectedItems={['July']}
        disabledItems={['August']}
        iconAndLabel={(month) => ({ icon: 'calendar', label: month })}
        testID="Month"
        onPress={doNothing}
        {...properties}
      />,
    );

  test('puts three chips of one width into a row', async () => {
    await renderMonths();
    const grid = screen.getByTestId('1Month').parent?.parent?.parent;
    await fireEvent(grid ?? screen.root, 'layout', { nativeEvent: { layout: { width: 316 } } });
    const places = ['1Month', '2Month', '3Month', '4Month'].map((id) => {
      const { width, marginLeft } = styleOf(id);
      return { width, marginLeft };
    });
    expect(places).toEqual([0, 8, 8, 0].map((marginLeft) => ({ width: 100, marginLeft })));
  });

  test.each([
    { disabled: false, pressed: ['June', 'July'] },
    { disabled: true, pressed: [] },
  ])('answers for the chips that can be chosen (all disabled: $disabled)', async ({ disabled, pressed }) => {
    const onPress = jest.fn();
    await renderMonths({ disabled, onPress });
    for (const month of ['June', 'July', 'August']) {
      await fireEvent.press(screen.getByText(month));
    }
    expect(onPress.mock.calls.flat()).toEqual(pressed);
  });

  test('keeps the frame of a chosen chip when there is an error', async () => {
    await renderMonths({ hasError: true, errorText: 'Choose one' });
    expect([styleOf('1Month').borderColor, styleOf('2Month').borderColor]).toEqual([
      Color.danger400,
      Color.primary50,
    ]);
    expect(screen.getByText('Choose one')).toBeOnTheScreen();
  });
});

describe('ChipWithStateAndClearButton', () => {
  test('keeps clearing apart from opening', async () => {
    const onPress = jest.fn();
    const onClearPress = jest.fn();
    await render(
      <ChipWithStateAndClearButton
        title="Stops"
        edited
        selected={false}
        onPress={onPress}
        onClearPress={onClearPress}
      />,
    );
    await fireEvent.press(screen.getByLabelText('Remove: Stops'));
    expect([onPress.mock.calls.length, onClearPress.mock.calls.length]).toEqual([0, 1]);
  });

  test.each([
    { edited: false, hideClearIcon: false },
    { edited: true, hideClearIcon: true },
  ])('has nothing to clear: %p', async (state) => {
    await render(
      <ChipWithStateAndClearButton title="Stops" selected={false} onPress={doNothing} {...state} />,
    );
    expect(screen.getAllByRole('button')).toHaveLength(1);
  });
});
