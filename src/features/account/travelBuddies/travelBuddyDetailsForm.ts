import { getLocalizedValueFor } from '../../../localization/localize';
import { TextInputWithValidationType } from '../../../ui/forms/textInputContentProps';
import {
  unixDateIntervalProvider,
  unixDatePlaceholderProvider,
} from '../../checkout/travellers/travellerDates';
import { InputType } from '../formBuilder/formFieldDefinition';

/** In the language and on the day of its opening. */
export function makeTravelBuddyDetailsForm() {
  const mandatory = { required: getLocalizedValueFor('app.flight.checkout.field.traveller.mandatory') };
  return {
    gender: {
      fieldType: InputType.Gender,
      rules: { required: getLocalizedValueFor('app.flight.checkout.field.gender.mandatory') },
    },
    name: {
      fieldType: InputType.TextInput,
      type: TextInputWithValidationType.FirstName,
      placeholder: getLocalizedValueFor('mobile_app.general.first_name'),
      rules: mandatory,
    },
    surname: {
      fieldType: InputType.TextInput,
      type: TextInputWithValidationType.Surname,
      placeholder: getLocalizedValueFor('mobile_app.general.surname'),
      rules: mandatory,
    },
    dateOfBirth: {
      fieldType: InputType.DateInput,
      placeholder: getLocalizedValueFor('app.general.birth_date'),
      placeholderDate: unixDatePlaceholderProvider.getAdult(),
      ...unixDateIntervalProvider.getGenericTravellerDatesIntervalFromToday(),
      rules: mandatory,
    },
  } as const;
}
