import { French } from './legacy';
import { FrenchMain } from './main';

export const texts = { legacyTranslations: French, brevanoTranslations: FrenchMain };
