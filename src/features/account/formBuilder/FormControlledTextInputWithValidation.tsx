import { TextInputWithValidation } from '../../../ui/forms/TextInputWithValidation';
import type { FormControlled, TextFieldDefinition } from './formFieldDefinition';
import { useFormField } from './useFormField';

export function FormControlledTextInputWithValidation({
  name,
  rules,
  placeholder = '',
  testID,
  ...properties
}: FormControlled<TextFieldDefinition>) {
  const { ref, value, validate, errorMessage, change } = useFormField<string>(name, rules);
  return (
    <TextInputWithValidation
      {...properties}
      ref={ref}
      initialValue={value || null}
      emptyValue={placeholder}
      validate={validate}
      errorMessage={errorMessage}
      testID={testID}
      onChangeText={change}
    />
  );
}
