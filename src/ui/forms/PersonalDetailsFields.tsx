import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { PersonalDetails } from '../../core/user/personalDetails';
import { UserSubscription } from '../../core/user/userSubscription';
import { getLocalizedValueFor } from '../../localization/localize';
import { DateFieldWithValidation } from './DateFieldWithValidation';
import type { DateInterval } from './dateInterval';
import { checkAll, type FieldHandle, type TextFieldHandle } from './fieldHandle';
import { fieldLayout } from './fieldLayout';
import { PersonalDetailsFieldType } from './fieldTypes';
import { FlightFunnelInputError } from './flightFunnelInputError';
import { GenderFieldWithValidation } from './GenderFieldWithValidation';
import { TextInputWithValidation } from './TextInputWithValidation';
import { TextInputWithValidationType } from './textInputContentProps';
import { ValidatorUtility } from './validators';

export type PersonalDetailsFieldsProps = {
  /** Edited in place: give the fields a copy. */
  initialValue?: PersonalDetails;
  fieldsToShow?: readonly PersonalDetailsFieldType[];
  /** Gets the same record at every change. */
  onChange: (details: PersonalDetails) => void;
  inputErrors?: readonly string[];
  clearError?: (code: FlightFunnelInputError) => void;
  /** Members can't change their names. */
  userSubscription?: UserSubscription;
  /** Where the picker opens while no birth date is set. */
  birthDatePlaceholder?: number;
  birthDateInterval?: DateInterval;
  testID?: string;
  ref?: Ref<FieldHandle>;
};

const allFields = Object.values(PersonalDetailsFieldType);

export function PersonalDetailsFields({
  initialValue,
  fieldsToShow = allFields,
  onChange,
  inputErrors = [],
  clearError,
  userSubscription,
  birthDatePlaceholder,
  birthDateInterval,
  testID = '',
  ref,
}: PersonalDetailsFieldsProps) {
  const [details] = useState(() => initialValue ?? new PersonalDetails());
  const [areNamesLocked] = useState(userSubscription === UserSubscription.plus);
  const gender = useRef<FieldHandle>(null);
  const firstName = useRef<TextFieldHandle>(null);
  const surname = useRef<TextFieldHandle>(null);
  const birthDate = useRef<FieldHandle>(null);
  useImperativeHandle(ref, () => ({
    hasError: (focusFirstError) => checkAll([gender, firstName, surname, birthDate], focusFirstError),
  }));

  const shows = (field: PersonalDetailsFieldType) => fieldsToShow.includes(field);
  const change = (changes: Partial<PersonalDetails>) => onChange(Object.assign(details, changes));
  const emptyMessage = getLocalizedValueFor('app.flight.checkout.field.traveller.mandatory');
  const nameField = (member: 'name' | 'surname', code: FlightFunnelInputError) => {
    const isRefused = inputErrors.includes(code);
    return {
      initialValue: details[member] || null,
      validate: (text: string | null) => ValidatorUtility.validateNotEmptyString(text) && !isRefused,
      errorMessage: isRefused ? '' : emptyMessage,
      locked: areNamesLocked,
      alertBoxMessage: getLocalizedValueFor('app.general.cant_modify_input_personal_details'),
      onChangeText: (text: string) => {
        change({ [member]: text });
        clearError?.(code);
      },
    };
  };

  return (
    <View style={fieldLayout.column}>
      {shows(PersonalDetailsFieldType.Gender) && (
        <GenderFieldWithValidation
          ref={gender}
          initialValue={details.gender}
          validate={ValidatorUtility.validateNotEmptyValue}
          errorMessage={getLocalizedValueFor('app.flight.checkout.field.gender.mandatory')}
          testID={testID}
          onChange={(value) => change({ gender: value })}
        />
      )}
      {shows(PersonalDetailsFieldType.Name) && (
        <TextInputWithValidation
          {...nameField('name', FlightFunnelInputError.TravellerName)}
          ref={firstName}
          type={TextInputWithValidationType.FirstName}
          emptyValue={getLocalizedValueFor('mobile_app.general.first_name')}
          testID={`${testID}FirstName`}
          onNext={shows(PersonalDetailsFieldType.Surname) ? () => surname.current?.focus() : undefined}
        />
      )}
      {shows(PersonalDetailsFieldType.Surname) && (
        <TextInputWithValidation
          {...nameField('surname', FlightFunnelInputError.TravellerSurname)}
          ref={surname}
          type={TextInputWithValidationType.Surname}
          emptyValue={getLocalizedValueFor('mobile_app.general.surname')}
          testID={`${testID}Surname`}
        />
      )}
      {shows(PersonalDetailsFieldType.BirthDate) && (
        <DateFieldWithValidation
          ref={birthDate}
          placeholder={getLocalizedValueFor('app.general.birth_date')}
          placeholderDate={birthDatePlaceholder}
          initialDate={details.dateOfBirth}
          minDate={birthDateInterval?.minDate}
          maxDate={birthDateInterval?.maxDate}
          validate={ValidatorUtility.validateNotEmptyValue}
          errorMessage={emptyMessage}
          testID={`${testID}BirthDate`}
          onChange={(date) => change({ dateOfBirth: date })}
        />
      )}
    </View>
  );
}
