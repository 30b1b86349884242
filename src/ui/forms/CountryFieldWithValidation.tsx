import { type Ref, useState } from 'react';
import { Country } from '../../core/user/contactInfo';
import { getLocalizedValueFor } from '../../localization/localize';
import type { TranslationKey } from '../../localization/translationKey';
import { CountryChoices } from './CountryChoices';
import type { FieldHandle } from './fieldHandle';
import { SheetField } from './SheetField';

type CountryFieldWithValidationProps = {
  /** Read once. */
  initialValue?: Country | null;
  validate?: (country: Country | null) => boolean;
  errorMessage?: string | null;
  onChange: (country: Country) => void;
  placeholderKey?: TranslationKey;
  testID?: string;
  ref?: Ref<FieldHandle>;
};

const acceptAll = () => true;

export function CountryFieldWithValidation({
  initialValue = null,
  validate = acceptAll,
  errorMessage,
  onChange,
  placeholderKey = 'app.account.personal_details.country.title',
  testID,
  ref,
}: CountryFieldWithValidationProps) {
  const [country, setCountry] = useState(initialValue);
  return (
    <SheetField
      ref={ref}
      value={country?.name ?? null}
      flagUrl={country?.flagUrl}
      placeholder={getLocalizedValueFor(placeholderKey)}
      isValid={() => validate(country)}
      errorMessage={errorMessage}
      testID={testID}
      renderChoices={(onChosen) => (
        <CountryChoices
          selectedCode={country?.code ?? null}
          onChoose={({ name, code, flagUrl }) => {
            const chosen = new Country(name, code, flagUrl);
            setCountry(chosen);
            onChosen();
            onChange(chosen);
          }}
        />
      )}
    />
  );
}
