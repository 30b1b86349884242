import { type Ref, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { getLocalizedValueFor } from '../../../../localization/localize';
import type { TranslationKey } from '../../../../localization/translationKey';
import { Text } from '../../../../ui/components/Text';
import { AddressFields } from '../../../../ui/forms/AddressFields';
import { checkAll, type FieldHandle, type TextFieldHandle } from '../../../../ui/forms/fieldHandle';
import { fieldLayout } from '../../../../ui/forms/fieldLayout';
import { ContactInfoFieldType } from '../../../../ui/forms/fieldTypes';
import { FlightFunnelInputError } from '../../../../ui/forms/flightFunnelInputError';
import { PhoneNumberFields } from '../../../../ui/forms/PhoneNumberFields';
import { TextInputWithValidation } from '../../../../ui/forms/TextInputWithValidation';
import { TextInputWithValidationType } from '../../../../ui/forms/textInputContentProps';
import { AccountEmailValidator, ValidatorUtility } from '../../../../ui/forms/validators';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import type { CartContactFields } from '../../cart/cartConfiguration';
import type { CheckoutContactInfo } from '../../cart/checkoutContactInfo';

export type ContactFormHandle = FieldHandle & {
  /** Also true while the cart refuses any field. */
  checkErrors: (inputErrors: readonly string[]) => boolean;
};

export type CheckoutContactInfoSectionProps = {
  /** Edited in place. */
  initialValue: CheckoutContactInfo;
  configuration: CartContactFields;
  isPlusUser: boolean;
  isUserLogged: boolean;
  inputErrors: readonly string[];
  clearError: (code: FlightFunnelInputError) => void;
  ref?: Ref<ContactFormHandle>;
};

const emailValidator = new AccountEmailValidator();

/** The person who gets the confirmation, with the fields that the cart asks for. */
export function CheckoutContactInfoSection({
  initialValue: contactInfo,
  configuration: { mandatoryBaseFields, mandatoryAddressFields },
  isPlusUser,
  isUserLogged,
  inputErrors,
  clearError,
  ref,
}: CheckoutContactInfoSectionProps) {
  const name = useRef<TextFieldHandle>(null);
  const surname = useRef<TextFieldHandle>(null);
  const email = useRef<TextFieldHandle>(null);
  const phone = useRef<FieldHandle>(null);
  const address = useRef<FieldHandle>(null);

  const hasError = (focusFirstError?: boolean): boolean =>
    checkAll([name, surname, email, phone, address], focusFirstError);
  useImperativeHandle(ref, () => ({
    hasError,
    checkErrors: (refused) => hasError(true) || refused.length > 0,
  }));

  const shows = (field: ContactInfoFieldType) => mandatoryBaseFields.includes(field);
  const lockMessage = isPlusUser ? getLocalizedValueFor('app.general.cant_modify_input_checkout') : null;
  const textField = (
    member: 'name' | 'surname' | 'email',
    code: FlightFunnelInputError,
    labelKey: TranslationKey,
    errorKey: TranslationKey,
    isValid: (text: string | null) => boolean,
  ) => {
    const isRefused = inputErrors.includes(code);
    return {
      initialValue: contactInfo[member] || null,
      emptyValue: getLocalizedValueFor(labelKey),
      validate: (text: string | null) => isValid(text) && !isRefused,
      errorMessage: isRefused ? '' : getLocalizedValueFor(errorKey),
      alertBoxMessage: lockMessage,
      testID: `Contact${member}`,
      onChangeText: (text: string) => {
        contactInfo[member] = text;
        clearError(code);
      },
    };
  };

  return (
    <View style={fieldLayout.column}>
      <Text role="heading" style={titleStyle}>
        {getLocalizedValueFor('app.flight.checkout.travellers.contact_info')}
      </Text>
      {shows(ContactInfoFieldType.name) && (
        <TextInputWithValidation
          {...textField(
            'name',
            FlightFunnelInputError.Name,
            'mobile_app.general.first_name',
            'app.flight.checkout.field.traveller.mandatory',
            ValidatorUtility.validateNotEmptyString,
          )}
          ref={name}
          type={TextInputWithValidationType.FirstName}
          locked={isPlusUser}
          onNext={() => surname.current?.focus()}
        />
      )}
      {shows(ContactInfoFieldType.surname) && (
        <TextInputWithValidation
          {...textField(
            'surname',
            FlightFunnelInputError.Surname,
            'mobile_app.general.surname',
            'app.flight.checkout.field.traveller.mandatory',
            ValidatorUtility.validateNotEmptyString,
          )}
          ref={surname}
          type={TextInputWithValidationType.Surname}
          locked={isPlusUser}
          onNext={() => email.current?.focus()}
        />
      )}
      {shows(ContactInfoFieldType.email) && (
        <TextInputWithValidation
          {...textField(
            'email',
            FlightFunnelInputError.Email,
            'app.account.email.title',
            'app.account.email.not_valid.description',
            (text) => emailValidator.validate(text),
          )}
          ref={email}
          type={TextInputWithValidationType.Email}
          infoMessage={getLocalizedValueFor('app.flight.checkout.travellers.contact_info.email_info')}
          locked={isUserLogged}
        />
      )}
      {shows(ContactInfoFieldType.phone) && (
        <PhoneNumberFields
          ref={phone}
          initialValue={contactInfo.phone}
          inputErrors={inputErrors}
          clearError={clearError}
          testID="Contact"
          onChange={(changed) => {
            contactInfo.phone = changed;
          }}
        />
      )}
      <AddressFields
        ref={address}
        initialValue={contactInfo.address}
        fieldsToShow={mandatoryAddressFields}
        inputErrors={inputErrors}
        clearError={clearError}
        testID="Contact"
        onChange={(changed) => {
          contactInfo.address = changed;
        }}
      />
    </View>
  );
}

const titleStyle = generateFontStyleWith(
  FontFamily.ubuntuBold,
  FontType.title2,
  FontAlignment.left,
  Color.gray800,
);
