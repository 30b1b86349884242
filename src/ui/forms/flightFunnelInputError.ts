/** The fields that the cart refuses, as its replies name them. One code stands for that field of every traveller. */
export const FlightFunnelInputError = {
  Name: 'CONTACT_NAME',
  Surname: 'CONTACT_SURNAME',
  Email: 'CONTACT_EMAIL',
  PhoneNumber: 'CONTACT_PHONE_NUMBER',
  PhoneLength: 'CONTACT_PHONE_LENGTH',
  StreetName: 'CONTACT_STREET_NAME',
  TravellerName: 'TRAVELLER_NAME',
  TravellerSurname: 'TRAVELLER_SURNAME',
  TravellerDocumentNumber: 'TRAVELLER_DOCUMENT_NUMBER',
} as const;
export type FlightFunnelInputError = (typeof FlightFunnelInputError)[keyof typeof FlightFunnelInputError];
