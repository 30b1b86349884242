// How the cart names the fields that it asks for. Some names stand for a field of the contact and for one of the
// travellers: the list in which they come tells which.

export const ContactInfoFieldType = {
  name: 'NAME',
  surname: 'SURNAME',
  email: 'EMAIL',
  phone: 'PHONE',
  notGuest: 'NOT_GUEST',
} as const;
export type ContactInfoFieldType = (typeof ContactInfoFieldType)[keyof typeof ContactInfoFieldType];

export const AddressFieldType = {
  address: 'ADDRESS',
  streetNumber: 'STREET_NUMBER',
  postalCode: 'POSTAL_CODE',
  city: 'CITY',
  nationality: 'NATIONALITY',
} as const;
export type AddressFieldType = (typeof AddressFieldType)[keyof typeof AddressFieldType];

export const PersonalDetailsFieldType = {
  Name: 'NAME',
  Surname: 'SURNAME',
  Gender: 'GENDER',
  BirthDate: 'BIRTH_DATE',
} as const;
export type PersonalDetailsFieldType =
  (typeof PersonalDetailsFieldType)[keyof typeof PersonalDetailsFieldType];

export const TravelDocumentsFieldType = {
  nationality: 'NATIONALITY',
  residentialCity: 'RESIDENTIAL_CITY',
  documentNumber: 'DOCUMENT_NUMBER',
  documentType: 'DOCUMENT_TYPE',
  emissionCountry: 'EMISSION_COUNTRY',
  emissionDate: 'EMISSION_DATE',
  expirationDate: 'EXPIRATION_DATE',
} as const;
export type TravelDocumentsFieldType =
  (typeof TravelDocumentsFieldType)[keyof typeof TravelDocumentsFieldType];

export const TravelDocumentType = {
  passport: 'PA',
  identityCard: 'ID',
  spanishForeignID: 'NIE',
  spanishLocalID: 'DNI',
  russianPassport: 'PR',
} as const;
export type TravelDocumentType = (typeof TravelDocumentType)[keyof typeof TravelDocumentType];
