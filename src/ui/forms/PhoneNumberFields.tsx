import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { Phone, type PhonePrefix } from '../../core/user/contactInfo';
import { getLocalizedValueFor } from '../../localization/localize';
import { drawAtOnce } from '../../platform/drawAtOnce';
import { countryRetriever } from './countries';
import { checkAll, type FieldHandle, type TextFieldHandle } from './fieldHandle';
import { fieldLayout, getPairStyles } from './fieldLayout';
import { FlightFunnelInputError } from './flightFunnelInputError';
import { PhonePrefixFieldWithValidation } from './PhonePrefixFieldWithValidation';
import { loadPhoneNumberLibrary } from './phoneNumberLibrary';
import { PhoneNumberFormatter, PhoneNumberParser } from './phoneNumbers';
import { TextInputWithValidation } from './TextInputWithValidation';
import { TextInputWithValidationType } from './textInputContentProps';
import { ValidatorUtility } from './validators';

type PhoneNumberFieldsProps = {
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
  /** What a typed text is read with: its own first digits can bring another one along ("00 1 …"). */
  const chosenPrefix = useRef(initialValue?.prefix);
  const [prefix, setPrefix] = useState(initialValue?.prefix);
  const [initial, setInitial] = useState(() => ({ text: format(phone.current), version: 0 }));
  const prefixField = useRef<FieldHandle>(null);
  const numberField = useRef<TextFieldHandle>(null);
  useImperativeHandle(ref, () => ({
    hasError: (focusFirstError) => checkAll([prefixField, numberField], focusFirstError),
  }));

  const hold = (changed: Phone) => {
    phone.current = changed;
    // Typing redraws the fields only when it changes the prefix.
    setPrefix((held) =>
      held?.code === changed.prefix?.code && held?.prefix === changed.prefix?.prefix ? held : changed.prefix,
    );
    onChange(changed);
  };
  const replaceText = (text: string) => setInitial({ text, version: initial.version + 1 });
  /** A typed prefix would stand beside the chosen one. */
  const showNumberAlone = (held: Phone) => {
    typedText.current = undefined;
    chosenPrefix.current = held.prefix;
    replaceText(format(held));
  };
  const onPrefixChange = (chosen: PhonePrefix) => {
    chosenPrefix.current = chosen;
    const changed = new Phone(chosen, phone.current.number);
    if (typedText.current?.includes('+')) {
      showNumberAlone(changed);
    } else if (typedText.current) {
      // Behind some prefixes a leading zero is left out.
      changed.number = parser.parse(typedText.current, changed).number;
    }
    hold(changed);
  };
  const read = (text: string) => hold(parser.parse(text, new Phone(chosenPrefix.current)));
  const onNumberChange = (text: string) => {
    typedText.current = text;
    read(text);
    clearError?.(FlightFunnelInputError.PhoneNumber);
    clearError?.(FlightFunnelInputError.PhoneLength);
  };

  const showFormatted = () => {
    const text = format(phone.current);
    if (text !== initial.text) {
      replaceText(text);
    }
  };
  const bringsPrefix = (text: string, held: Phone) =>
    text.includes('+') || held.prefix?.code !== chosenPrefix.current?.code;
  const onNumberEnd = () => {
    const { current: held } = phone;
    if (typedText.current === undefined) {
      showFormatted();
    } else if (bringsPrefix(typedText.current, held) && !held.number?.includes('+')) {
      showNumberAlone(held);
    }
  };

  const onLibraryLoaded = useEffectEvent(() => {
    if (typedText.current !== undefined) {
      read(typedText.current);
    } else if (!numberField.current?.isFocused()) {
      // Under the traveller's fingers the field would lose the keyboard, and the first digit.
      drawAtOnce(showFormatted);
    }
  });
  useEffect(() => {
    // Without the library a number stays as it was typed.
    loadPhoneNumberLibrary().then(onLibraryLoaded, () => undefined);
  }, []);

  const isRefused =
    inputErrors.includes(FlightFunnelInputError.PhoneNumber) ||
    inputErrors.includes(FlightFunnelInputError.PhoneLength);
  const numberLabel = getLocalizedValueFor('app.general.phone_number');
  const emptyMessage = getLocalizedValueFor('app.flight.checkout.field.traveller.mandatory');
  return (
    <View style={fieldLayout.pair}>
      <View style={prefixStyle}>
        <PhonePrefixFieldWithValidation
          ref={prefixField}
          value={prefix}
          validate={(value) => !shouldValidate || ValidatorUtility.validateNotEmptyValue(value)}
          errorMessage={emptyMessage}
          testID={`${testID}PhonePrefix`}
          onChange={onPrefixChange}
        />
      </View>
      <View style={getPairStyles('', numberLabel, false).second}>
        <TextInputWithValidation
          key={initial.version}
          ref={numberField}
          type={TextInputWithValidationType.PhoneNumber}
          emptyValue={numberLabel}
          initialValue={initial.text || null}
          validate={(text) =>
            !shouldValidate || (ValidatorUtility.validateNotEmptyString(text) && !isRefused)
          }
          errorMessage={isRefused ? '' : emptyMessage}
          testID={`${testID}PhoneNumber`}
          onChangeText={onNumberChange}
          onEnd={onNumberEnd}
        />
      </View>
    </View>
  );
}

/** The whole row where the number doesn't fit beside it. */
const prefixStyle = { flexGrow: 1, flexBasis: fieldLayout.narrow.width };
