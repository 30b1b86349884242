import { isObjectEmpty } from '../../../core/isObjectEmpty';
import { isRecord } from '../../../core/isRecord';
import { readField, readList } from '../../../core/readField';
import {
  AddressFieldType,
  ContactInfoFieldType,
  PersonalDetailsFieldType,
  TravelDocumentsFieldType,
  TravelDocumentType,
} from '../../../ui/forms/fieldTypes';
import type { CartConfiguration, CartTravellerMandatoryFields } from './cartConfiguration';

/** Leaves out what this version of the app doesn't know. */
function pick<Value extends string>(vocabulary: Readonly<Record<string, Value>>, values: unknown[]): Value[] {
  const known = Object.values(vocabulary);
  return values.flatMap((value) => known.find((candidate) => candidate === value) ?? []);
}

export class FlightCartConfigurationAdapter {
  adapt(reply: unknown): CartConfiguration | null {
    if (!isRecord(reply) || isObjectEmpty(reply)) {
      return null;
    }
    const contactFields = readList(reply.contact, 'requiredDetails');
    const travellerFields = readField(reply.traveller, 'requiredDetails');
    return {
      travellers: {
        adult: this.adaptTraveller(readList(travellerFields, 'ADULT')),
        child: this.adaptTraveller(readList(travellerFields, 'CHILD')),
        infant: this.adaptTraveller(readList(travellerFields, 'INFANT')),
      },
      contact: {
        mandatoryBaseFields: pick(ContactInfoFieldType, contactFields),
        mandatoryAddressFields: pick(AddressFieldType, contactFields),
      },
    };
  }

  private adaptTraveller(details: unknown[]): CartTravellerMandatoryFields {
    const types = details.map((detail) => readField(detail, 'fieldType'));
    const allowedDocuments = details
      .filter((detail) => readField(detail, 'fieldType') === TravelDocumentsFieldType.documentType)
      .flatMap((detail) => readList(detail, 'allowedValues'))
      .map((allowed) => readField(allowed, 'id'));
    return {
      mandatoryPersonalDetailFields: pick(PersonalDetailsFieldType, types),
      mandatoryTravelDocumentFields: pick(TravelDocumentsFieldType, types),
      allowedDocumentTypes: pick(TravelDocumentType, allowedDocuments),
    };
  }
}
