import type {
  AddressFieldType,
  ContactInfoFieldType,
  PersonalDetailsFieldType,
  TravelDocumentsFieldType,
  TravelDocumentType,
} from '../../../ui/forms/fieldTypes';

export type CartContactFields = {
  mandatoryBaseFields: ContactInfoFieldType[];
  mandatoryAddressFields: AddressFieldType[];
};

export type CartTravellerMandatoryFields = {
  mandatoryPersonalDetailFields: PersonalDetailsFieldType[];
  mandatoryTravelDocumentFields: TravelDocumentsFieldType[];
  allowedDocumentTypes: TravelDocumentType[];
};

/** What a cart has to know before it can be paid. */
export type CartConfiguration = {
  travellers: Record<'adult' | 'child' | 'infant', CartTravellerMandatoryFields>;
  contact: CartContactFields;
};
