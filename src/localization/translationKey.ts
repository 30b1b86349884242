import type { English } from './tables/en/legacy';
import type { EnglishMain } from './tables/en/main';

/** Every key that has an English text. */
export type TranslationKey = keyof typeof EnglishMain | keyof typeof English;
