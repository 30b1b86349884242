import { Italian } from './legacy';
import { ItalianMain } from './main';

export const texts = { legacyTranslations: Italian, brevanoTranslations: ItalianMain };
