import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '../../../testing/renderWithProviders';
import { Phone, PhonePrefix } from '../../core/user/contactInfo';
import { PhoneNumberFields } from './PhoneNumberFields';

const mockLibrary: { current?: unknown; arrive?: () => void } = {};
jest.mock('./phoneNumberLibrary', () => ({
  getPhoneNumberLibrary: () => mockLibrary.current,
  loadPhoneNumberLibrary: () =>
    new Promise<void>((resolve) => {
      mockLibrary.arrive = () => {
        mockLibrary.current = jest.requireActual('libphonenumber-js');
        resolve();
      };
    }),
}));

test('a number is written anew only once the traveller has left its field', async () => {
  const initialValue = new Phone(new PhonePrefix('+39', 'IT', ''), '3401234567');
  await renderWithProviders(<PhoneNumberFields initialValue={initialValue} onChange={jest.fn()} />);
  const number = () => screen.getByLabelText('Phone number');
  await fireEvent(number(), 'focus');
  await act(async () => mockLibrary.arrive?.());
  expect(number()).toHaveProp('defaultValue', '3401234567');
  await fireEvent(number(), 'blur');
  expect(number()).toHaveProp('defaultValue', '340 123 4567');
});

test('a number typed with "00" brings its prefix along, digit by digit', async () => {
  const onChange = jest.fn();
  const initialValue = new Phone(new PhonePrefix('+49', 'DE', ''));
  await renderWithProviders(<PhoneNumberFields initialValue={initialValue} onChange={onChange} />);
  await act(async () => mockLibrary.arrive?.());
  const text = '0012015550123';
  for (let end = 1; end <= text.length; end += 1) {
    await fireEvent.changeText(screen.getByLabelText('Phone number'), text.slice(0, end));
  }
  expect(onChange.mock.lastCall[0]).toMatchObject({
    prefix: { prefix: '+1', code: 'US' },
    number: '2015550123',
  });
  await fireEvent(screen.getByLabelText('Phone number'), 'blur');
  expect(screen.getByLabelText('Phone number')).toHaveProp('defaultValue', '(201) 555-0123');
});
