import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef, type ReactElement } from 'react';
import { renderWithProviders } from '../../../testing/renderWithProviders';
import { Address, Country, Phone, PhonePrefix } from '../../core/user/contactInfo';
import { AddressFields } from './AddressFields';
import type { FieldHandle } from './fieldHandle';
import { AddressFieldType } from './fieldTypes';
import { PhoneNumberFields } from './PhoneNumberFields';

const onChange = jest.fn();
const clearError = jest.fn();
const section = createRef<FieldHandle>();
const show = async (element: ReactElement) => {
  const result = await renderWithProviders(element);
  // The phone number library arrives.
  await act(async () => undefined);
  return result;
};
const check = async () => {
  let answer: boolean | undefined;
  await act(async () => {
    answer = section.current?.hasError();
  });
  return answer;
};
const emptyMessages = () => screen.queryAllByText("This field can't be empty");

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
});
// Lets an open sheet slide out.
afterEach(() => act(async () => jest.runAllTimers()));

describe('the address', () => {
  test('fills one record', async () => {
    const address = new Address();
    await show(<AddressFields ref={section} initialValue={address} onChange={onChange} />);
    await fireEvent.changeText(screen.getByLabelText('Street name'), 'Via Roma ');
    await fireEvent.changeText(screen.getByLabelText('Street number'), '7/b');
    await fireEvent.changeText(screen.getByLabelText('Postcode'), '20121');
    await fireEvent.changeText(screen.getByLabelText('City'), 'Milan');
    await fireEvent.press(screen.getByLabelText('Country'));
    await fireEvent.press(screen.getByText('Afghanistan'));
    expect(onChange).toHaveBeenLastCalledWith(address);
    const country = new Country('Afghanistan', 'AF', expect.stringContaining('AF.png'));
    expect(address).toEqual(new Address('Via Roma', '7/b', '20121', 'Milan', country));
    expect(screen.getByLabelText('Country, Afghanistan')).toBeOnTheScreen();
    expect(await check()).toBe(false);
  });

  test.each([
    ['all fields', undefined, undefined, 5],
    ['two fields', [AddressFieldType.city, AddressFieldType.postalCode], undefined, 2],
    ['no field', [], undefined, 0],
    ['all fields, without checks', undefined, false, 0],
  ])('%s', async (_, fieldsToShow, shouldValidate, errors) => {
    const props = {
      fieldsToShow,
      shouldValidate,
      onChange,
      inputErrors: ['CONTACT_STREET_NAME'].slice(errors),
    };
    await show(<AddressFields ref={section} {...props} />);
    expect(await check()).toBe(errors > 0);
    expect(emptyMessages()).toHaveLength(errors);
  });

  test('a refused street is marked until it is changed', async () => {
    const props = {
      fieldsToShow: [AddressFieldType.address],
      initialValue: new Address('?'),
      onChange,
      clearError,
    };
    await show(<AddressFields ref={section} {...props} inputErrors={['CONTACT_STREET_NAME']} />);
    expect(await check()).toBe(true);
    expect(emptyMessages()).toHaveLength(0);
    await fireEvent.changeText(screen.getByLabelText('Street name'), 'Via Roma');
    expect(clearError).toHaveBeenCalledWith('CONTACT_STREET_NAME');
  });
});

describe('the phone number', () => {
  test('brings its prefix, and keeps the number when another prefix is chosen', async () => {
    await show(<PhoneNumberFields onChange={onChange} />);
    await fireEvent.changeText(screen.getByLabelText('Phone number'), '+39 333 123 4567');
    expect(onChange).toHaveBeenLastCalledWith(
      new Phone(new PhonePrefix('+39', 'IT', expect.anything()), '3331234567'),
    );
    await fireEvent.press(screen.getByLabelText('Code, +39'));
    await fireEvent.press(screen.getByText('+33 France'));
    expect(onChange).toHaveBeenLastCalledWith(
      new Phone(new PhonePrefix('+33', 'FR', expect.anything()), '3331234567'),
    );
    expect(screen.getByLabelText('Code, +33')).toBeOnTheScreen();
    // Not another prefix beside the chosen one.
    expect(screen.getByLabelText('Phone number')).toHaveProp('defaultValue', '33 3 12 34 56 7');
  });

  test('stands alone beside the prefix that was typed with it', async () => {
    await show(<PhoneNumberFields onChange={onChange} />);
    const field = () => screen.getByLabelText('Phone number');
    await fireEvent.changeText(field(), '+39 333 123 4567');
    await fireEvent(field(), 'blur');
    expect(field()).toHaveProp('defaultValue', '333 123 4567');
    // What isn't a number of any country stays as it was typed.
    await fireEvent.changeText(field(), '+1');
    await fireEvent(field(), 'blur');
    expect(field()).toHaveProp('defaultValue', '333 123 4567');
    expect(onChange).toHaveBeenLastCalledWith(expect.objectContaining({ number: '+1' }));
  });

  test('is read anew by the prefix that is chosen after it', async () => {
    await show(<PhoneNumberFields onChange={onChange} />);
    await fireEvent.changeText(screen.getByLabelText('Phone number'), '07911 123456');
    for (const [row, number] of [
      ['+44 United Kingdom', '7911123456'],
      ['+39 Italy', '07911123456'],
    ]) {
      await fireEvent.press(screen.getByLabelText(/^Code/));
      await fireEvent.press(screen.getByText(row));
      expect(onChange).toHaveBeenLastCalledWith(expect.objectContaining({ number }));
    }
  });

  test('shows a stored number as its country writes it', async () => {
    const phone = new Phone(new PhonePrefix('+39', 'IT', ''), '3331234567');
    await show(<PhoneNumberFields initialValue={phone} onChange={onChange} />);
    expect(await screen.findByTestId('PhoneNumberTextInput')).toHaveProp('defaultValue', '333 123 4567');
    expect(onChange).not.toHaveBeenCalled();
  });

  test('misses both parts', async () => {
    await show(<PhoneNumberFields ref={section} onChange={onChange} />);
    expect(await check()).toBe(true);
    expect(emptyMessages()).toHaveLength(2);
    // The number brings the prefix.
    await fireEvent.changeText(screen.getByLabelText('Phone number'), '+39 333 123 4567');
    expect(emptyMessages()).toHaveLength(0);
  });

  test.each(['CONTACT_PHONE_NUMBER', 'CONTACT_PHONE_LENGTH'])('is marked by %s', async (code) => {
    const phone = new Phone(new PhonePrefix('+39', 'IT', ''), '333');
    const props = { initialValue: phone, inputErrors: [code], onChange, clearError };
    await show(<PhoneNumberFields ref={section} {...props} />);
    expect(await check()).toBe(true);
    expect(emptyMessages()).toHaveLength(0);
    await fireEvent.changeText(screen.getByLabelText('Phone number'), '3331');
    expect(clearError.mock.calls).toEqual([['CONTACT_PHONE_NUMBER'], ['CONTACT_PHONE_LENGTH']]);
  });
});
