import type { LocalizedTranslationRepository } from '../../../localization/localizedTranslationRepository';
import type { TranslationKey } from '../../../localization/translationKey';

const NAMELESS: TranslationKey = 'app.general.traveller';

export class BasicDisplayNameFormatter {
  constructor(private readonly translations: LocalizedTranslationRepository) {}

  format(name?: string, lastName?: string): string {
    if (!name) {
      return this.translations.getLocalized([NAMELESS])[NAMELESS] ?? '';
    }
    return lastName ? `${name} ${lastName}` : name;
  }
}
