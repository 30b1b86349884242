import { ContactInfoFieldType, PersonalDetailsFieldType } from '../../../ui/forms/fieldTypes';
import type { CartConfiguration, CartContactFields, CartTravellerMandatoryFields } from './cartConfiguration';

const { name, surname, email, phone, notGuest } = ContactInfoFieldType;
const usualContact: CartContactFields = {
  mandatoryBaseFields: [name, surname, email, phone],
  mandatoryAddressFields: [],
};
const usualPersonalDetails = Object.values(PersonalDetailsFieldType);

/** A cart that names no field refuses to be sent nothing. */
export function getContactFields({ contact }: Pick<CartConfiguration, 'contact'>): CartContactFields {
  const hasField =
    contact.mandatoryBaseFields.some((field) => field !== notGuest) ||
    contact.mandatoryAddressFields.length > 0;
  return hasField ? contact : usualContact;
}

export function getTravellerFields(fields: CartTravellerMandatoryFields): CartTravellerMandatoryFields {
  const { mandatoryPersonalDetailFields, mandatoryTravelDocumentFields } = fields;
  return mandatoryPersonalDetailFields.length > 0 || mandatoryTravelDocumentFields.length > 0
    ? fields
    : { ...fields, mandatoryPersonalDetailFields: usualPersonalDetails };
}
