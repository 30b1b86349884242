import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { TextFieldHandle } from './fieldHandle';
import { TextInputWithValidation, type TextInputWithValidationProps } from './TextInputWithValidation';
import { getTextInputContentProps, TextInputWithValidationType as Type } from './textInputContentProps';
import { ValidatorUtility } from './validators';

const onChangeText = jest.fn();
const field = createRef<TextFieldHandle>();
const draw = (props: Partial<TextInputWithValidationProps> = {}) => (
  <TextInputWithValidation
    ref={field}
    emptyValue="Surname"
    errorMessage="Missing"
    validate={ValidatorUtility.validateNotEmptyString}
    onChangeText={onChangeText}
    testID="Field"
    {...props}
  />
);
const input = () => screen.getByTestId('FieldTextInput');
const hasError = async () => {
  let answer: boolean | undefined;
  await act(async () => {
    answer = field.current?.hasError();
  });
  return answer;
};

beforeEach(() => jest.clearAllMocks());

test('hands on trimmed texts, and checks them when the traveller leaves the field', async () => {
  await render(draw());
  expect(input()).toHaveProp('placeholder', 'Surname');
  await fireEvent(input(), 'focus');
  expect(input()).not.toHaveProp('placeholder', 'Surname');
  await fireEvent.changeText(input(), '  De Vries ');
  expect(onChangeText).toHaveBeenLastCalledWith('De Vries');
  await fireEvent(input(), 'blur');
  expect(input()).toHaveDisplayValue('De Vries');
  await fireEvent.changeText(input(), '   ');
  await fireEvent(input(), 'blur');
  expect(input()).toHaveDisplayValue('');
  expect(screen.getByText('Missing')).toBeOnTheScreen();
  expect(input()).toHaveProp('placeholder', 'Surname');
  await fireEvent.changeText(input(), 'D');
  expect(screen.queryByText('Missing')).toBeNull();
  expect(await hasError()).toBe(false);
});

test('answers for a field that nobody has touched', async () => {
  const validate = jest.fn(() => false);
  await render(draw({ validate }));
  expect(await hasError()).toBe(true);
  expect(validate).toHaveBeenLastCalledWith(null);
  expect(screen.getByText('Missing')).toBeOnTheScreen();
});

test('a refusal that was mended elsewhere leaves no mark', async () => {
  const { rerender } = await render(draw({ initialValue: 'De Vries', validate: () => false }));
  await hasError();
  expect(screen.getByText('Missing')).toBeOnTheScreen();
  await rerender(draw());
  expect(screen.queryByText('Missing')).toBeNull();
  await act(async () => field.current?.showError());
  expect(screen.getByText('Missing')).toBeOnTheScreen();
});

test('shows and hides a password', async () => {
  await render(draw({ type: Type.Password }));
  expect(input()).toHaveProp('secureTextEntry', true);
  await fireEvent.press(screen.getByTestId('FieldEyePressable'));
  expect(input()).toHaveProp('secureTextEntry', false);
});

test('says why a locked field stays as it is', async () => {
  await render(draw({ locked: true, initialValue: 'De Vries', alertBoxMessage: 'As on your card' }));
  expect(input()).toHaveProp('editable', false);
  await fireEvent.press(screen.getByTestId('FieldLockedPressable'));
  expect(screen.getByText('As on your card')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('Got it!'));
  expect(screen.queryByText('As on your card')).toBeNull();
});

test.each([
  ['empty', null, ValidatorUtility.validateNotEmptyString],
  ['wrong', 'De Vries', () => false],
])('a locked field can be filled in when it is %s', async (_, initialValue, validate) => {
  await render(draw({ locked: true, initialValue, validate }));
  expect(input()).toHaveProp('editable', true);
});

test('a locked field can be changed once it was refused', async () => {
  const { rerender } = await render(draw({ locked: true, initialValue: 'De Vries' }));
  await rerender(draw({ locked: true, validate: () => false }));
  expect(input()).toHaveProp('editable', false);
  expect(await hasError()).toBe(true);
  expect(input()).toHaveProp('editable', true);
});

test.each([
  [Type.FirstName, 'name', 'given-name'],
  [Type.Surname, 'name', 'family-name'],
  [Type.StreetNumber, 'street-address', 'off'],
  [Type.PostCode, 'postal-code', 'postal-code'],
  [Type.NewPassword, 'password', 'new-password'],
])('a field of kind %s is filled with its own part: %s becomes %s', async (type, ofKind, ofField) => {
  expect(getTextInputContentProps(type).autoComplete).toBe(ofKind);
  await render(draw({ type }));
  expect(input()).toHaveProp('autoComplete', ofField);
});
