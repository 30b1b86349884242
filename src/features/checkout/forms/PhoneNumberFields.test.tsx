import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { Phone, PhonePrefix } from '../../../core/user/contactInfo';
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
