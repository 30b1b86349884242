import type { TravelDocumentType } from '../../../ui/forms/fieldTypes';
import { DocumentTypeFieldWithValidation } from '../../checkout/travellers/DocumentTypeFieldWithValidation';
import type { DocumentFieldDefinition, FormControlled } from './formFieldDefinition';
import { useFormField } from './useFormField';

export function FormControlledDocumentTypeFieldWithValidation({
  name,
  rules,
  documentTypesToShow,
  testID,
}: FormControlled<DocumentFieldDefinition>) {
  const { ref, value, validate, errorMessage, choose } = useFormField<TravelDocumentType>(name, rules);
  return (
    <DocumentTypeFieldWithValidation
      ref={ref}
      initialValue={value}
      documentTypesToShow={documentTypesToShow}
      validate={validate}
      errorMessage={errorMessage}
      testID={`${testID}DocumentType`}
      onChange={choose}
    />
  );
}
