/*
 * Pairs the older and newer English tables under two fixed names.
 */
import { English } from './legacy';
import { EnglishMain } from './main';

export const texts = { legacyTranslations: English, brevanoTranslations: EnglishMain };
