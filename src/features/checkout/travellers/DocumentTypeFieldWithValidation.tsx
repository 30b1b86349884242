import { type Ref, useState } from 'react';
import { getLocalizedValueFor } from '../../../localization/localize';
import { CommonCheckmarkItemList } from '../../../ui/components/lists/CommonCheckmarkItemList';
import { CommonCheckmarkItem, CommonCheckmarkType } from '../../../ui/components/lists/commonCheckmarkItem';
import type { FieldHandle } from '../../../ui/forms/fieldHandle';
import { TravelDocumentType } from '../../../ui/forms/fieldTypes';
import { SheetField } from '../../../ui/forms/SheetField';
import { TravelDocumentTypeLocalizedTranslationProvider } from './travelDocumentTypeLocalizedTranslationProvider';

type DocumentTypeFieldWithValidationProps = {
  /** Read once. */
  initialValue?: TravelDocumentType;
  /** None means all: a choice among nothing would hold the traveller back for good. */
  documentTypesToShow?: readonly TravelDocumentType[];
  validate?: (type: TravelDocumentType | undefined) => boolean;
  errorMessage?: string | null;
  onChange: (type: TravelDocumentType) => void;
  testID?: string;
  ref?: Ref<FieldHandle>;
};

const allTypes = Object.values(TravelDocumentType);
const acceptAll = () => true;

export function DocumentTypeFieldWithValidation({
  initialValue,
  documentTypesToShow = [],
  validate = acceptAll,
  errorMessage,
  onChange,
  testID,
  ref,
}: DocumentTypeFieldWithValidationProps) {
  const [type, setType] = useState(initialValue);
  const choices = documentTypesToShow.length > 0 ? documentTypesToShow : allTypes;
  const labelOf = TravelDocumentTypeLocalizedTranslationProvider.get;
  return (
    <SheetField
      ref={ref}
      value={labelOf(type) ?? null}
      placeholder={getLocalizedValueFor('app.flight.checkout.field.traveller.document_type')}
      isValid={() => validate(type)}
      errorMessage={errorMessage}
      testID={testID}
      renderChoices={(onChosen) => (
        <CommonCheckmarkItemList
          type={CommonCheckmarkType.onlyCheckMark}
          commonCheckmarkItems={choices.map(
            (choice) => new CommonCheckmarkItem(labelOf(choice), choice === type, choice),
          )}
          onPress={(chosen) => {
            setType(chosen);
            onChosen();
            onChange(chosen);
          }}
        />
      )}
    />
  );
}
