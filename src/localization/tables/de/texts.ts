/*
 * Pairs the two German tables in the shape of LanguageTables.
 */
import { German } from './legacy';
import { GermanMain } from './main';

export const texts = { legacyTranslations: German, brevanoTranslations: GermanMain };
