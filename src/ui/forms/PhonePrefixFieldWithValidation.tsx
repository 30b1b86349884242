import type { Ref } from 'react';
import { PhonePrefix } from '../../core/user/contactInfo';
import { getLocalizedValueFor } from '../../localization/localize';
import { CountryChoices } from './CountryChoices';
import type { FieldHandle } from './fieldHandle';
import { SheetField } from './SheetField';

type PhonePrefixFieldWithValidationProps = {
  /** What is shown: the field holds nothing itself. */
  value?: PhonePrefix | null;
  validate?: (prefix: PhonePrefix | null) => boolean;
  errorMessage?: string | null;
  onChange: (prefix: PhonePrefix) => void;
  testID?: string;
  ref?: Ref<FieldHandle>;
};

const acceptAll = () => true;

export function PhonePrefixFieldWithValidation({
  value = null,
  validate = acceptAll,
  errorMessage,
  onChange,
  testID,
  ref,
}: PhonePrefixFieldWithValidationProps) {
  return (
    <SheetField
      ref={ref}
      value={value?.prefix ?? null}
      flagUrl={value?.flagUrl}
      placeholder={getLocalizedValueFor('app.account.personal_details.country_phone_code.placeholder')}
      title={getLocalizedValueFor('app.account.personal_details.country_phone_code.title')}
      isValid={() => validate(value)}
      errorMessage={errorMessage}
      testID={testID}
      renderChoices={(onChosen) => (
        <CountryChoices
          selectedCode={value?.code ?? null}
          selectedPrefix={value?.prefix ?? null}
          onChoose={({ prefix, code, flagUrl }) => {
            onChosen();
            onChange(new PhonePrefix(prefix, code, flagUrl));
          }}
        />
      )}
    />
  );
}
