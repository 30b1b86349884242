/*
 * Pairs both Spanish tables under the same names as English.
 */
import { Spanish } from './legacy';
import { SpanishMain } from './main';

export const texts = { legacyTranslations: Spanish, brevanoTranslations: SpanishMain };
