import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { unixDateGeneratorUtc } from '../../../core/services/dates/dateServices';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { Text } from '../../../ui/components/Text';
import { CountryFieldWithValidation } from '../../../ui/forms/CountryFieldWithValidation';
import { DateFieldWithValidation } from '../../../ui/forms/DateFieldWithValidation';
import { checkAll, type FieldHandle, type TextFieldHandle } from '../../../ui/forms/fieldHandle';
import { fieldLayout, getPairStyles } from '../../../ui/forms/fieldLayout';
import { TravelDocumentsFieldType, type TravelDocumentType } from '../../../ui/forms/fieldTypes';
import { FlightFunnelInputError } from '../../../ui/forms/flightFunnelInputError';
import { TextInputWithValidation } from '../../../ui/forms/TextInputWithValidation';
import { TextInputWithValidationType } from '../../../ui/forms/textInputContentProps';
import { ValidatorUtility } from '../../../ui/forms/validators';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { TravelDocument } from '../cart/traveller';
import { DocumentTypeFieldWithValidation } from './DocumentTypeFieldWithValidation';
import { unixDateIntervalProvider } from './travellerDates';

export type TravelDocumentsFieldsProps = {
  /** Read once, and edited in place: give the fields a copy. */
  initialValue?: TravelDocument;
  fieldsToShow?: readonly TravelDocumentsFieldType[];
  documentTypesToShow?: readonly TravelDocumentType[];
  /** Gets the same record at every change. */
  onChange: (document: TravelDocument) => void;
  inputErrors?: readonly string[];
  clearError?: (code: FlightFunnelInputError) => void;
  testID?: string;
  ref?: Ref<FieldHandle>;
};

const allFields = Object.values(TravelDocumentsFieldType);
/** From today, in years, where the pickers of a document's dates open. */
const USUAL_DISTANCE = 5;

export function TravelDocumentsFields({
  initialValue,
  fieldsToShow = allFields,
  documentTypesToShow,
  onChange,
  inputErrors = [],
  clearError,
  testID = '',
  ref,
}: TravelDocumentsFieldsProps) {
  const [document] = useState(() => initialValue ?? new TravelDocument());
  const nationality = useRef<FieldHandle>(null);
  const type = useRef<FieldHandle>(null);
  const number = useRef<TextFieldHandle>(null);
  const countryOfIssue = useRef<FieldHandle>(null);
  const issueDate = useRef<FieldHandle>(null);
  const expiryDate = useRef<FieldHandle>(null);
  useImperativeHandle(ref, () => ({
    hasError: (focusFirstError) =>
      checkAll([nationality, type, number, countryOfIssue, issueDate, expiryDate], focusFirstError),
  }));

  const shows = (...fields: TravelDocumentsFieldType[]) =>
    fields.some((field) => fieldsToShow.includes(field));
  const change = (changes: Partial<TravelDocument>) => onChange(Object.assign(document, changes));
  const isNumberRefused = inputErrors.includes(FlightFunnelInputError.TravellerDocumentNumber);
  const emptyMessage = getLocalizedValueFor('app.flight.checkout.field.traveller.mandatory');

  const countryField = (member: 'nationality' | 'countryOfIssue', placeholderKey: TranslationKey) => ({
    placeholderKey,
    initialValue: document[member],
    validate: ValidatorUtility.validateNotEmptyValue,
    errorMessage: emptyMessage,
    testID: `${testID}${member}`,
    onChange: (country: TravelDocument[typeof member]) => change({ [member]: country }),
  });
  const dateField = (member: 'issueDate' | 'expiryDate', placeholder: string) => ({
    placeholder,
    initialDate: document[member],
    validate: ValidatorUtility.validateNotEmptyValue,
    errorMessage: emptyMessage,
    testID: `${testID}${member}`,
    onChange: (date: number) => change({ [member]: date }),
  });
  const issueDates = unixDateIntervalProvider.getTravelDocumentIssueDatesIntervalFrom();
  const expiryDates = unixDateIntervalProvider.getTravelDocumentExpiryDatesDatesIntervalFrom();

  const numberLabel = getLocalizedValueFor('app.flight.checkout.field.traveller.document_number');
  const issueDateLabel = getLocalizedValueFor('app.flight.checkout.field.traveller.emission_date');
  const expiryDateLabel = getLocalizedValueFor('app.flight.checkout.field.traveller.expiration_date');
  const typeLabel = getLocalizedValueFor('app.flight.checkout.field.traveller.document_type');
  const numberRow = getPairStyles(typeLabel, numberLabel, false);
  const dateRow = getPairStyles(issueDateLabel, expiryDateLabel, true);

  const { nationality: NATIONALITY, documentType, documentNumber } = TravelDocumentsFieldType;
  const { emissionCountry, emissionDate, expirationDate } = TravelDocumentsFieldType;
  return (
    <View style={fieldLayout.column}>
      <Text role="heading" style={styles.title}>
        {getLocalizedValueFor('app.flight.checkout.field.traveller.travel_document')}
      </Text>
      {shows(NATIONALITY) && (
        <CountryFieldWithValidation
          {...countryField('nationality', 'app.general.nationality')}
          ref={nationality}
        />
      )}
      {shows(documentType, documentNumber) && (
        <View style={fieldLayout.pair}>
          {shows(documentType) && (
            <View style={numberRow.first}>
              <DocumentTypeFieldWithValidation
                ref={type}
                initialValue={document.type}
                documentTypesToShow={documentTypesToShow}
                validate={ValidatorUtility.validateNotEmptyString}
                errorMessage={emptyMessage}
                testID={`${testID}type`}
                onChange={(chosen) => change({ type: chosen })}
              />
            </View>
          )}
          {shows(documentNumber) && (
            <View style={numberRow.second}>
              <TextInputWithValidation
                ref={number}
                type={TextInputWithValidationType.DocumentNumber}
                emptyValue={numberLabel}
                initialValue={document.number || null}
                validate={(text) => ValidatorUtility.validateNotEmptyString(text) && !isNumberRefused}
                errorMessage={isNumberRefused ? '' : emptyMessage}
                testID={`${testID}number`}
                onChangeText={(text) => {
                  change({ number: text });
                  clearError?.(FlightFunnelInputError.TravellerDocumentNumber);
                }}
              />
            </View>
          )}
        </View>
      )}
      {shows(emissionCountry) && (
        <CountryFieldWithValidation
          {...countryField('countryOfIssue', 'app.flight.checkout.field.traveller.emission_country')}
          ref={countryOfIssue}
        />
      )}
      {shows(emissionDate, expirationDate) && (
        <View style={fieldLayout.pair}>
          {shows(emissionDate) && (
            <View style={dateRow.first}>
              <DateFieldWithValidation
                {...dateField('issueDate', issueDateLabel)}
                {...issueDates}
                ref={issueDate}
                placeholderDate={unixDateGeneratorUtc.subtractYears(issueDates.maxDate, USUAL_DISTANCE)}
              />
            </View>
          )}
          {shows(expirationDate) && (
            <View style={dateRow.second}>
              <DateFieldWithValidation
                {...dateField('expiryDate', expiryDateLabel)}
                {...expiryDates}
                ref={expiryDate}
                placeholderDate={unixDateGeneratorUtc.addYears(expiryDates.minDate, USUAL_DISTANCE)}
              />
            </View>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, FontAlignment.left, Color.gray800),
});
