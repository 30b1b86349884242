import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { AccessibilityInfo, TextInput } from 'react-native';
import { renderWithProviders } from '../../../testing/renderWithProviders';
import { Gender, PersonalDetails } from '../../core/user/personalDetails';
import { UserSubscription } from '../../core/user/userSubscription';
import type { FieldHandle } from './fieldHandle';
import { PersonalDetailsFields, type PersonalDetailsFieldsProps } from './PersonalDetailsFields';

const day = (text: string) => Date.parse(text) / 1000;
const onChange = jest.fn();
const section = createRef<FieldHandle>();
const draw = (props: Partial<PersonalDetailsFieldsProps> = {}) => (
  <PersonalDetailsFields
    ref={section}
    birthDatePlaceholder={day('1987-01-01')}
    birthDateInterval={{ minDate: day('1907-01-01'), maxDate: day('2015-01-01') }}
    onChange={onChange}
    {...props}
  />
);
const check = async (focusFirstError = true) => {
  let answer: boolean | undefined;
  await act(async () => {
    answer = section.current?.hasError(focusFirstError);
  });
  return answer;
};
const emptyMessages = () => screen.queryAllByText("This field can't be empty");
const pickDate = async (date: string) => {
  const nativeEvent = { timestamp: Date.parse(date) };
  await fireEvent(screen.getByTestId('DatePicker'), 'change', { nativeEvent });
  await fireEvent.press(screen.getByText('Confirm'));
};

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
});
// Lets an open sheet slide out.
afterEach(() => act(async () => jest.runAllTimers()));

test('fills one record, which the form hears of at every change', async () => {
  const details = new PersonalDetails();
  await renderWithProviders(draw({ initialValue: details }));
  await fireEvent.press(screen.getByText('Ms'));
  await fireEvent.changeText(screen.getByLabelText('First name(s)'), ' Ada ');
  await fireEvent.changeText(screen.getByLabelText('Surname(s)'), 'Lind');
  await fireEvent.press(screen.getByLabelText('Date of birth'));
  await pickDate('1990-05-17T22:30:00Z');
  expect(screen.getByLabelText('Date of birth, 17 May 1990')).toBeOnTheScreen();
  expect(onChange).toHaveBeenCalledTimes(4);
  expect(onChange).toHaveBeenLastCalledWith(details);
  expect(details).toEqual(new PersonalDetails(Gender.Female, 'Ada', 'Lind', undefined, day('1990-05-17')));
  expect(await check()).toBe(false);
});

test('shows every missing field, and leads to the first of them', async () => {
  const leadScreenReader = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent');
  const focus = jest.spyOn(TextInput.prototype as { focus: () => void }, 'focus');
  await renderWithProviders(draw());
  expect(await check()).toBe(true);
  expect(screen.getByText('Please select an option')).toBeOnTheScreen();
  expect(emptyMessages()).toHaveLength(3);
  expect(focus).not.toHaveBeenCalled();
  expect(leadScreenReader).toHaveBeenCalledTimes(1);
  await fireEvent.press(screen.getByText('Mr'));
  await check(false);
  expect(focus).not.toHaveBeenCalled();
  await check();
  expect(focus).toHaveBeenCalledTimes(1);
});

test('a refused name is marked until it is changed', async () => {
  const clearError = jest.fn();
  const initialValue = new PersonalDetails(Gender.Male, 'Ada1', 'Lind', undefined, day('1990-05-17'));
  await renderWithProviders(draw({ initialValue, clearError, inputErrors: ['TRAVELLER_NAME'] }));
  expect(await check()).toBe(true);
  expect(emptyMessages()).toHaveLength(0);
  await fireEvent.changeText(screen.getByLabelText('First name(s)'), 'Ada');
  expect(clearError).toHaveBeenCalledWith('TRAVELLER_NAME');
});

test("locks a member's names, unless one is missing", async () => {
  const initialValue = new PersonalDetails(Gender.Male, 'Ada');
  await renderWithProviders(draw({ initialValue, userSubscription: UserSubscription.plus }));
  expect(screen.getByTestId('FirstNameTextInput')).toHaveProp('editable', false);
  expect(screen.getByTestId('SurnameTextInput')).toHaveProp('editable', true);
});

describe('the birth date', () => {
  test('can be the first of January 1970', async () => {
    const initialValue = new PersonalDetails(Gender.Male, 'A', 'B', undefined, 0);
    await renderWithProviders(draw({ initialValue }));
    expect(await check()).toBe(false);
    expect(screen.getByLabelText('Date of birth, 1 Jan 1970')).toBeOnTheScreen();
  });

  test('counts as missing when the picker is left without one', async () => {
    await renderWithProviders(draw({ initialValue: new PersonalDetails(Gender.Male, 'A', 'B') }));
    await fireEvent.press(screen.getByLabelText('Date of birth'));
    expect(screen.getByTestId('DatePicker')).toHaveProp('date', Date.parse('1987-01-01'));
    await fireEvent.press(screen.getByText('Cancel'));
    expect(emptyMessages()).toHaveLength(1);
    expect(await check()).toBe(true);
  });

  test('stays when the picker is closed again', async () => {
    const initialValue = new PersonalDetails(Gender.Male, 'A', 'B', undefined, day('1990-05-17'));
    await renderWithProviders(draw({ initialValue }));
    await fireEvent.press(screen.getByLabelText('Date of birth, 17 May 1990'));
    const picker = screen.getByTestId('DatePicker');
    expect(picker).toHaveProp('date', Date.parse('1990-05-17'));
    expect(picker).toHaveProp('minimumDate', Date.parse('1907-01-01'));
    expect(picker).toHaveProp('maximumDate', Date.parse('2015-01-01'));
    expect(picker).toHaveProp('timeZoneName', 'Etc/UTC');
    await fireEvent.press(screen.getByText('Cancel'));
    expect(onChange).not.toHaveBeenCalled();
    expect(await check()).toBe(false);
  });
});
