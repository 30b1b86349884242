import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Color } from '../../tokens/color';
import { CommonCheckmarkItemList } from './CommonCheckmarkItemList';
import { CommonCheckmarkItemWithIconList } from './CommonCheckmarkItemWithIconList';
import { CommonCheckmarkItem, CommonCheckmarkItemWithIcon } from './commonCheckmarkItem';
import { FieldSelectorButton } from './FieldSelectorButton';
import { RadioButton } from './RadioButton';
import { TopCountriesWithIconListField } from './TopCountriesWithIconListField';

const doNothing = () => undefined;

describe('CommonCheckmarkItemList', () => {
  const classes = [
    new CommonCheckmarkItem('Economy', true, { id: 'ECO' }, 'The cheapest seats'),
    new CommonCheckmarkItem('Business', false, { id: 'BUS' }, '', true),
    new CommonCheckmarkItem('First', false, { id: 'FST' }),
  ];

  test("hands the caller's own value back, but not of a disabled row", async () => {
    const onPress = jest.fn();
    await render(<CommonCheckmarkItemList commonCheckmarkItems={classes} onPress={onPress} />);
    await fireEvent.press(screen.getByTestId('Field1PressableTestID'));
    expect(onPress).not.toHaveBeenCalled();
    await fireEvent.press(screen.getByText('First'));
    expect(onPress).toHaveBeenCalledWith(classes[2].item);
  });

  test('tells what is chosen', async () => {
    await render(<CommonCheckmarkItemList commonCheckmarkItems={classes} onPress={doNothing} />);
    expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('EconomyThe cheapest seats');
    expect(screen.getAllByRole('radio', { checked: false })).toHaveLength(2);
  });
});

test('a row with an icon answers with its value and its position', async () => {
  const onPress = jest.fn();
  const airlines = ['LH', 'AF'].map((code) => new CommonCheckmarkItemWithIcon(code, false, '', { code }));
  await render(<CommonCheckmarkItemWithIconList commonCheckmarkItemsWithIcon={airlines} onPress={onPress} />);
  await fireEvent.press(screen.getByTestId('#1CommonCheckmarkItemWithIconListFieldTestID'));
  expect(onPress).toHaveBeenCalledWith({ code: 'AF' }, 1);
});

describe('TopCountriesWithIconListField', () => {
  test('marks the chosen country and puts the prefix before the names', async () => {
    const onPress = jest.fn();
    await render(<TopCountriesWithIconListField selectedCountryCode="GB" showPrefix onPress={onPress} />);
    expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('+44 United Kingdom');
    await fireEvent.press(screen.getByTestId('#1TopCountriesWithIconListField'));
    expect(onPress).toHaveBeenCalledWith(
      expect.objectContaining({
        code: 'DE',
        prefix: '+49',
        flagUrl: expect.stringMatching(/\/flags\/DE\.png$/),
      }),
    );
  });

  test('sorts the names code unit by code unit in the displayed language', () => {
    jest.isolateModules(() => {
      jest.doMock('../../../localization/localize', () => ({
        getLocalizedValueFor: (key: string) =>
          ({
            'app.general.france': 'zett',
            'app.general.germany': 'Österreich',
            'app.general.italy': 'Zett',
            'app.general.spain': 'apfel',
            'app.general.united_kingdom': 'Apfel',
          })[key],
      }));
      const { topCountries } = require('./topCountries') as typeof import('./topCountries');
      expect(topCountries.map(({ name }) => name)).toEqual(['Apfel', 'Zett', 'apfel', 'zett', 'Österreich']);
    });
  });
});

describe('FieldSelectorButton', () => {
  test.each([
    { value: null, text: 'Country', label: false, color: Color.gray400 },
    { value: undefined, text: 'Country', label: true, color: Color.gray400 },
    { value: '', text: '', label: true, color: Color.gray400 },
    { value: 'France', text: 'France', label: true, color: Color.gray800 },
  ])('with the value $value', async ({ value, text, label, color }) => {
    await render(
      <FieldSelectorButton value={value} placeholder="Country" testID="Field" onPress={doNothing} />,
    );
    const line = screen.getByTestId('FieldText');
    expect(line).toHaveTextContent(text);
    expect(StyleSheet.flatten(line.props.style).color).toBe(color);
    expect(screen.queryAllByText('Country')).toHaveLength(Number(label) + Number(text === 'Country'));
  });

  test('shows an error also while its picker is open', async () => {
    await render(
      <FieldSelectorButton
        value={null}
        placeholder="Country"
        hasError
        focused
        testID="Field"
        onPress={doNothing}
      />,
    );
    expect(screen.getByTestId('FieldPressable')).toHaveStyle({ borderColor: Color.danger400 });
  });
});

test('a radio button tells its state and ignores presses while disabled', async () => {
  const onPress = jest.fn();
  const { rerender } = await render(
    <RadioButton text="Female" selected={false} testID="Gender" onPress={onPress} />,
  );
  await fireEvent.press(screen.getByTestId('GenderRadioButtonUnselected'));
  await rerender(<RadioButton text="Female" selected disabled testID="Gender" onPress={onPress} />);
  await fireEvent.press(screen.getByTestId('GenderRadioButtonSelected'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
