import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { Phone, type PhonePrefix } from '../../../core/user/contactInfo';
import { getLocalizedValueFor } from '../../../localization/localize';
import { countryRetriever } from './countries';
import { checkAll, type FieldHandle, type TextFieldHandle } from './fieldHandle';
import { fieldLayout } from './fieldLayout';
import { FlightFunnelInputError } from './flightFunnelInputError';
import { PhonePrefixFieldWithValidation } from './PhonePrefixFieldWithValidation';
import { loadPhoneNumberLibrary } from './phoneNumberLibrary';
import { PhoneNumberFormatter, PhoneNumberParser } from './phoneNumbers';
import { TextInputWithValidation } from './TextInputWithValidation';
import { TextInputWithValidationType } from './textInputContentProps';
import { ValidatorUtility } from './validators';

export type PhoneNumberFieldsProps = {
  /** Read once. */
  initialValue?: Phone;
  /** Without it everything will do. */
  shouldValidate?: boolean;
  inputErrors?: readonly string[];
  clearError?: (code: FlightFunnelInputError) => void;
  /** Gets a new record at every change. */
  onChange: (phone: Phone) => void;
  testID?: string;
  ref?: Ref<FieldHandle>;
};

const formatter = new PhoneNumberFormatter();
const format = ({ number, prefix }: Phone) => formatter.format(number, prefix?.code);

/** A phone number with its prefix, which a typed international number brings along. */
export function PhoneNumberFields({
  initialValue,
  shouldValidate = true,
  inputErrors = [],
  clearError,
  onChange,
  testID = '',
  ref,
}: PhoneNumberFieldsProps) {
  const [parser] = useState(() => new PhoneNumberParser(countryRetriever));
  const phone = useRef(initialValue ?? new Phone());
  const typedText = useRef<string | undefined>(undefined);
  const [prefix, setPrefix] = useState(initialValue?.prefix);
  const [initialText, setInitialText] = useState(() => format(phone.current));
  const prefixField = useRef<FieldHandle>(null);
  const numberField = useRef<TextFieldHandle>(null);
  useImperativeHandle(ref, () => ({ hasError: () => checkAll(numberField, prefixField) }));

  const hold = (changed: Phone) => {
    phone.current = changed;
    // Typing redraws the fields only when it changes the prefix.
    setPrefix((held) =>
      held?.code === changed.prefix?.code && held?.prefix === changed.prefix?.prefix ? held : changed.prefix,
    );
    onChange(changed);
  };
  const onPrefixChange = (chosen: PhonePrefix) => hold(new Phone(chosen, phone.current.number));
  const onNumberChange = (text: string) => {
    typedText.current = text;
    hold(parser.parse(text, phone.current));
    clearError?.(FlightFunnelInputError.PhoneNumber);
    clearError?.(FlightFunnelInputError.PhoneLength);
  };

  const onLibraryLoaded = useEffectEvent(() => {
    if (typedText.current === undefined) {
      setInitialText(format(phone.current));
    } else {
      hold(parser.parse(typedText.current, phone.current));
    }
  });
  useEffect(() => {
    // Without the library a number stays as it was typed.
    loadPhoneNumberLibrary().then(onLibraryLoaded, () => undefined);
  }, []);

  const isRefused =
    inputErrors.includes(FlightFunnelInputError.PhoneNumber) ||
    inputErrors.includes(FlightFunnelInputError.PhoneLength);
  const emptyMessage = getLocalizedValueFor('app.flight.checkout.field.traveller.mandatory');
  return (
    <View style={fieldLayout.row}>
      <View style={fieldLayout.narrow}>
        <PhonePrefixFieldWithValidation
          ref={prefixField}
          value={prefix}
          validate={(value) => !shouldValidate || ValidatorUtility.validateNotEmptyValue(value)}
          errorMessage={emptyMessage}
          testID={`${testID}PhonePrefix`}
          onChange={onPrefixChange}
        />
      </View>
      <View style={fieldLayout.wide}>
        <TextInputWithValidation
          key={initialText}
          ref={numberField}
          type={TextInputWithValidationType.PhoneNumber}
          emptyValue={getLocalizedValueFor('app.general.phone_number')}
          initialValue={initialText || null}
          validate={(text) =>
            !shouldValidate || (ValidatorUtility.validateNotEmptyString(text) && !isRefused)
          }
          errorMessage={isRefused ? '' : emptyMessage}
          testID={`${testID}PhoneNumber`}
          onChangeText={onNumberChange}
        />
      </View>
    </View>
  );
}
