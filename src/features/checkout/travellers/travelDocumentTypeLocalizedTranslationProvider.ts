import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { TravelDocumentType } from '../../../ui/forms/fieldTypes';

const keys: Record<TravelDocumentType, TranslationKey> = {
  [TravelDocumentType.passport]: 'app.flight.checkout.field.traveller.document_type.passport',
  [TravelDocumentType.identityCard]: 'app.flight.checkout.field.traveller.document_type.identity_card',
  [TravelDocumentType.spanishForeignID]:
    'app.flight.checkout.field.traveller.document_type.spanish_foreign_id',
  [TravelDocumentType.spanishLocalID]: 'app.flight.checkout.field.traveller.document_type.spanish_local_id',
  [TravelDocumentType.russianPassport]: 'app.flight.checkout.field.traveller.document_type.russian_passport',
};

export class TravelDocumentTypeLocalizedTranslationProvider {
  static get(type: TravelDocumentType): string;
  static get(type: string | null | undefined): string | undefined;
  static get(type: string | null | undefined): string | undefined {
    const key = new Map<unknown, TranslationKey>(Object.entries(keys)).get(type);
    return key && getLocalizedValueFor(key);
  }
}
