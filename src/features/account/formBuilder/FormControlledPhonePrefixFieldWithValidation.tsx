import type { PhonePrefix } from '../../../core/user/contactInfo';
import { PhonePrefixFieldWithValidation } from '../../../ui/forms/PhonePrefixFieldWithValidation';
import type { FieldRules, FormControlled } from './formFieldDefinition';
import { useFormField } from './useFormField';

export function FormControlledPhonePrefixFieldWithValidation({
  name,
  rules,
  testID,
}: FormControlled<{ rules?: FieldRules }>) {
  const { ref, value, validate, errorMessage, choose } = useFormField<PhonePrefix>(name, rules);
  return (
    <PhonePrefixFieldWithValidation
      ref={ref}
      value={value}
      validate={validate}
      errorMessage={errorMessage}
      testID={`${testID}PhonePrefix`}
      onChange={choose}
    />
  );
}
