import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { Country } from '../../../core/user/contactInfo';
import type { FieldHandle } from '../../../ui/forms/fieldHandle';
import { TravelDocumentsFieldType as Field, TravelDocumentType } from '../../../ui/forms/fieldTypes';
import { TravelDocument } from '../cart/traveller';
import { TravelDocumentsFields, type TravelDocumentsFieldsProps } from './TravelDocumentsFields';

const day = (text: string) => Date.parse(text) / 1000;
const onChange = jest.fn();
const section = createRef<FieldHandle>();
const show = (props: Partial<TravelDocumentsFieldsProps> = {}) =>
  renderWithProviders(<TravelDocumentsFields ref={section} onChange={onChange} {...props} />);
const check = async () => {
  let answer: boolean | undefined;
  await act(async () => {
    answer = section.current?.hasError(true);
  });
  return answer;
};
const letSheetSlideOut = () => act(async () => jest.advanceTimersByTime(1000));
const choose = async (field: string, choice: string) => {
  await fireEvent.press(screen.getByLabelText(field));
  await fireEvent.press(screen.getByText(choice));
  await letSheetSlideOut();
};

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers({ now: Date.parse('2027-01-01T12:00') });
});
afterEach(letSheetSlideOut);

test('fills one record with everything that was asked for', async () => {
  await show();
  expect(await check()).toBe(true);
  expect(screen.getAllByText("This field can't be empty")).toHaveLength(6);
  await choose('Nationality', 'Italy');
  await choose('Document type', 'Identity card');
  await fireEvent.changeText(screen.getByLabelText('Document number'), ' X12 ');
  await choose('Country of issue', 'France');
  await choose('Issue date', 'Confirm');
  await choose('Expiry date', 'Confirm');
  const country = (name: string, code: string) => new Country(name, code, expect.anything());
  expect(onChange).toHaveBeenLastCalledWith(
    new TravelDocument(
      country('Italy', 'IT'),
      TravelDocumentType.identityCard,
      'X12',
      country('France', 'FR'),
      // Where the pickers open, five years from today.
      day('2022-01-01'),
      day('2032-01-01'),
    ),
  );
  expect(await check()).toBe(false);
});

test('a cart that allows no type of document takes all', async () => {
  await show({ fieldsToShow: [Field.documentType], documentTypesToShow: [] });
  await choose('Document type', 'Passport');
  expect(await check()).toBe(false);
});

test.each([
  ['a city that has no field', { fieldsToShow: [Field.residentialCity] }, false],
  ['no number', { fieldsToShow: [Field.documentNumber] }, true],
  [
    'a refused number',
    {
      fieldsToShow: [Field.documentNumber],
      initialValue: new TravelDocument(undefined, undefined, 'X-1'),
      inputErrors: ['TRAVELLER_DOCUMENT_NUMBER'],
    },
    true,
  ],
])('%s', async (_, props, isWrong) => {
  await show(props);
  expect(await check()).toBe(isWrong);
});
