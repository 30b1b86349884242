import { isObjectEmpty } from '../../../core/isObjectEmpty';
import { isRecord } from '../../../core/isRecord';
import type { CartConfiguration, CartTravellerMandatoryFields } from './cartConfiguration';
import {
  AddressFieldType,
  ContactInfoFieldType,
  PersonalDetailsFieldType,
  TravelDocumentsFieldType,
  TravelDocumentType,
} from './fieldTypes';

/** Leaves out what this version of the app doesn't know. */
function pick<Value extends string>(vocabulary: Readonly<Record<string, Value>>, values: unknown[]): Value[] {
  const known = Object.values(vocabulary);
  return values.flatMap((value) => known.find((candidate) => candidate === value) ?? []);
}

const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);
const fieldOf = (value: unknown, field: string): unknown => (isRecord(value) ? value[field] : undefined);

export class FlightCartConfigurationAdapter {
  adapt(reply: unknown): CartConfiguration | null {
    if (!isRecord(reply) || isObjectEmpty(reply)) {
      return null;
    }
    const contactFields = listOf(fieldOf(reply.contact, 'requiredDetails'));
    const travellerFields = fieldOf(reply.traveller, 'requiredDetails');
    return {
      travellers: {
        adult: this.adaptTraveller(fieldOf(travellerFields, 'ADULT')),
        child: this.adaptTraveller(fieldOf(travellerFields, 'CHILD')),
        infant: this.adaptTraveller(fieldOf(travellerFields, 'INFANT')),
      },
      contact: {
        mandatoryBaseFields: pick(ContactInfoFieldType, contactFields),
        mandatoryAddressFields: pick(AddressFieldType, contactFields),
      },
    };
  }

  private adaptTraveller(requiredDetails: unknown): CartTravellerMandatoryFields {
    const details = listOf(requiredDetails);
    const types = details.map((detail) => fieldOf(detail, 'fieldType'));
    const allowedDocuments = details
      .filter((detail) => fieldOf(detail, 'fieldType') === TravelDocumentsFieldType.documentType)
      .flatMap((detail) => listOf(fieldOf(detail, 'allowedValues')))
      .map((allowed) => fieldOf(allowed, 'id'));
    return {
      mandatoryPersonalDetailFields: pick(PersonalDetailsFieldType, types),
      mandatoryTravelDocumentFields: pick(TravelDocumentsFieldType, types),
      allowedDocumentTypes: pick(TravelDocumentType, allowedDocuments),
    };
  }
}
