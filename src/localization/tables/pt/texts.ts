import { Portuguese } from './legacy';
import { PortugueseMain } from './main';

export const texts = { legacyTranslations: Portuguese, brevanoTranslations: PortugueseMain };
