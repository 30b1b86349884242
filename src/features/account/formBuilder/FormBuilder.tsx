import { View } from 'react-native';
import { fieldLayout } from '../../../ui/forms/fieldLayout';
import { FormControlledDateFieldWithValidation } from './FormControlledDateFieldWithValidation';
import { FormControlledDocumentTypeFieldWithValidation } from './FormControlledDocumentTypeFieldWithValidation';
import { FormControlledGenderFieldWithValidation } from './FormControlledGenderFieldWithValidation';
import { FormControlledPhonePrefixFieldWithValidation } from './FormControlledPhonePrefixFieldWithValidation';
import { FormControlledTextInputWithValidation } from './FormControlledTextInputWithValidation';
import { type FormFieldDefinition, type FormFields, InputType } from './formFieldDefinition';

/** Draws the fields of a form below one another. Their values belong to the `FormProvider` around it. */
export function FormBuilder({ formFields, testID = '' }: { formFields: FormFields; testID?: string }) {
  return (
    <View style={fieldLayout.column}>
      {Object.entries(formFields).map(([name, field]) => (
        <FormController key={name} name={name} field={field} testID={testID} />
      ))}
    </View>
  );
}

type FormControllerProps = { name: string; field: FormFieldDefinition; testID: string };

function FormController({ field, ...properties }: FormControllerProps) {
  switch (field.fieldType) {
    case InputType.TextInput:
      return <FormControlledTextInputWithValidation {...field} {...properties} />;
    case InputType.DateInput:
      return <FormControlledDateFieldWithValidation {...field} {...properties} />;
    case InputType.Gender:
      return <FormControlledGenderFieldWithValidation {...field} {...properties} />;
    case InputType.Document:
      return <FormControlledDocumentTypeFieldWithValidation {...field} {...properties} />;
    case InputType.PhonePrefix:
      return <FormControlledPhonePrefixFieldWithValidation {...field} {...properties} />;
    default:
      throw new Error('Input type not supported');
  }
}
