import { type Ref, type RefObject, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { Address } from '../../core/user/contactInfo';
import { getLocalizedValueFor } from '../../localization/localize';
import type { TranslationKey } from '../../localization/translationKey';
import { CountryFieldWithValidation } from './CountryFieldWithValidation';
import { checkAll, type FieldHandle, type TextFieldHandle } from './fieldHandle';
import { fieldLayout } from './fieldLayout';
import { AddressFieldType } from './fieldTypes';
import { FlightFunnelInputError } from './flightFunnelInputError';
import { TextInputWithValidation } from './TextInputWithValidation';
import { TextInputWithValidationType } from './textInputContentProps';
import { ValidatorUtility } from './validators';

type AddressFieldsProps = {
  /** Edited in place: give the fields a copy. */
  initialValue?: Address;
  fieldsToShow?: readonly AddressFieldType[];
  /** Without it everything will do. */
  shouldValidate?: boolean;
  inputErrors?: readonly string[];
  clearError?: (code: FlightFunnelInputError) => void;
  /** Gets the same record at every change. */
  onChange: (address: Address) => void;
  testID?: string;
  ref?: Ref<FieldHandle>;
};

const allFields = Object.values(AddressFieldType);

export function AddressFields({
  initialValue,
  fieldsToShow = allFields,
  shouldValidate = true,
  inputErrors = [],
  clearError,
  onChange,
  testID = '',
  ref,
}: AddressFieldsProps) {
  const [address] = useState(() => initialValue ?? new Address());
  const streetName = useRef<TextFieldHandle>(null);
  const streetNumber = useRef<TextFieldHandle>(null);
  const postCode = useRef<TextFieldHandle>(null);
  const city = useRef<TextFieldHandle>(null);
  const country = useRef<FieldHandle>(null);
  useImperativeHandle(ref, () => ({
    hasError: (focusFirstError) =>
      checkAll([streetName, streetNumber, postCode, city, country], focusFirstError),
  }));

  const shows = (field: AddressFieldType) => fieldsToShow.includes(field);
  const isStreetRefused = inputErrors.includes(FlightFunnelInputError.StreetName);
  const emptyMessage = getLocalizedValueFor('app.flight.checkout.field.traveller.mandatory');
  const textField = (
    member: TextMember,
    labelKey: TranslationKey,
    type: TextInputWithValidationType,
    next?: RefObject<TextFieldHandle | null> | false,
  ) => ({
    onNext: next ? () => next.current?.focus() : undefined,
    emptyValue: getLocalizedValueFor(labelKey),
    type,
    initialValue: address[member] || null,
    validate: (text: string | null) => !shouldValidate || ValidatorUtility.validateNotEmptyString(text),
    errorMessage: emptyMessage,
    testID: `${testID}${member}`,
    onChangeText: (text: string) => {
      address[member] = text;
      onChange(address);
    },
  });
  const street = textField(
    'streetName',
    'app.general.street_name',
    TextInputWithValidationType.Address,
    shows(AddressFieldType.streetNumber) && streetNumber,
  );

  return (
    <View style={fieldLayout.column}>
      {shows(AddressFieldType.address) && (
        <TextInputWithValidation
          {...street}
          ref={streetName}
          validate={(text) => street.validate(text) && !(shouldValidate && isStreetRefused)}
          errorMessage={isStreetRefused ? '' : emptyMessage}
          onChangeText={(text) => {
            street.onChangeText(text);
            clearError?.(FlightFunnelInputError.StreetName);
          }}
        />
      )}
      {shows(AddressFieldType.streetNumber) && (
        <TextInputWithValidation
          {...textField(
            'streetNumber',
            'app.general.street_number',
            TextInputWithValidationType.StreetNumber,
            shows(AddressFieldType.postalCode) && postCode,
          )}
          ref={streetNumber}
        />
      )}
      {(shows(AddressFieldType.postalCode) || shows(AddressFieldType.city)) && (
        <View style={fieldLayout.row}>
          {shows(AddressFieldType.postalCode) && (
            <View style={fieldLayout.narrow}>
              <TextInputWithValidation
                {...textField(
                  'postCode',
                  'app.general.post_code',
                  TextInputWithValidationType.PostCode,
                  shows(AddressFieldType.city) && city,
                )}
                ref={postCode}
              />
            </View>
          )}
          {shows(AddressFieldType.city) && (
            <View style={fieldLayout.wide}>
              <TextInputWithValidation
                {...textField('city', 'app.general.city', TextInputWithValidationType.City)}
                ref={city}
              />
            </View>
          )}
        </View>
      )}
      {shows(AddressFieldType.nationality) && (
        <CountryFieldWithValidation
          ref={country}
          initialValue={address.country}
          validate={(value) => !shouldValidate || ValidatorUtility.validateNotEmptyValue(value)}
          errorMessage={emptyMessage}
          testID={`${testID}country`}
          onChange={(chosen) => {
            address.country = chosen;
            onChange(address);
          }}
        />
      )}
    </View>
  );
}

type TextMember = 'streetName' | 'streetNumber' | 'postCode' | 'city';
