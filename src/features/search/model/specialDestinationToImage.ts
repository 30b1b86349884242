import type { WydexSpecialDestination } from './searchVocabulary';

/**
 * The app's own picture of a theme. Remembered searches keep its name, which still means the picture after an
 * update of the app; a screen draws what the name stands for.
 */
const ThemePicture = {
  anywhere: 'theme:anywhere',
  beach: 'theme:beach',
  exotic: 'theme:exotic',
  ski: 'theme:ski',
  city: 'theme:city',
  spa: 'theme:spa',
} as const;
type ThemePicture = (typeof ThemePicture)[keyof typeof ThemePicture];

export const SpecialDestinationToImage: Readonly<Record<WydexSpecialDestination, ThemePicture>> = {
  A: ThemePicture.anywhere,
  L1: ThemePicture.beach,
  L2: ThemePicture.exotic,
  L3: ThemePicture.ski,
  L4: ThemePicture.city,
  L5: ThemePicture.spa,
};
