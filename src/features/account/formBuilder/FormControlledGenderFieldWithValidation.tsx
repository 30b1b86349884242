import type { Gender } from '../../../core/user/personalDetails';
import { GenderFieldWithValidation } from '../../../ui/forms/GenderFieldWithValidation';
import type { FieldRules, FormControlled } from './formFieldDefinition';
import { useFormField } from './useFormField';

export function FormControlledGenderFieldWithValidation({
  name,
  rules,
  testID,
}: FormControlled<{ rules?: FieldRules }>) {
  const { ref, value, validate, errorMessage, choose } = useFormField<Gender>(name, rules);
  return (
    <GenderFieldWithValidation
      ref={ref}
      initialValue={value}
      validate={validate}
      errorMessage={errorMessage}
      testID={testID}
      onChange={choose}
    />
  );
}
