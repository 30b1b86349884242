import type { UnixDate } from '../../../core/services/dates/timestampAdapter';
import type { TravelDocumentType } from '../../../ui/forms/fieldTypes';
import type { TextInputWithValidationType } from '../../../ui/forms/textInputContentProps';

/** The kinds of fields that a form can be built of. There is no field for a country yet. */
export enum InputType {
  TextInput = 0,
  DateInput = 1,
  Gender = 2,
  PhonePrefix = 3,
  Document = 4,
  Country = 5,
}

/** `required` is the text that shows while the field is empty. */
export type FieldRules = { required?: string };

type Kind<Type extends InputType, Properties = unknown> = {
  fieldType: Type;
  rules?: FieldRules;
} & Properties;

export type TextFieldDefinition = Kind<
  InputType.TextInput,
  {
    placeholder?: string;
    type?: TextInputWithValidationType;
    infoMessage?: string;
    locked?: boolean;
    /** Says why a locked field can't be changed. */
    alertBoxMessage?: string;
  }
>;

/** All dates are midnight in UTC. */
export type DateFieldDefinition = Kind<
  InputType.DateInput,
  {
    placeholder: string;
    /** Where the picker opens while there is no date. */
    placeholderDate: UnixDate;
    minDate?: UnixDate;
    maxDate?: UnixDate;
  }
>;

export type DocumentFieldDefinition = Kind<
  InputType.Document,
  { documentTypesToShow: readonly TravelDocumentType[] }
>;

export type FormFieldDefinition =
  | TextFieldDefinition
  | DateFieldDefinition
  | DocumentFieldDefinition
  | Kind<InputType.Gender>
  | Kind<InputType.PhonePrefix>
  | Kind<InputType.Country>;

/** The fields of a form by the names of their values, in the order in which they stand. */
export type FormFields = Readonly<Record<string, FormFieldDefinition>>;

/** What the field itself is given, beside what it is made of. */
export type FormControlled<Definition> = Omit<Definition, 'fieldType'> & { name: string; testID: string };
