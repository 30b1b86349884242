import type { TranslationKey } from '../../../localization/translationKey';

/** A package without a destination is told like a hotel search without one. */
export const SearchMaskErrorType = {
  NoOriginOrDestinationSelected: 'NoOriginOrDestinationSelected',
  NoDestinationForHotelSelected: 'NoDestinationForHotelSelected',
  NoDestinationForDPSelected: 'NoDestinationForHotelSelected',
} as const;
export type SearchMaskErrorType = (typeof SearchMaskErrorType)[keyof typeof SearchMaskErrorType];

/** What the search form lacks; the type decides under which field the text shows. */
export type SearchMaskError = { bodyKey: TranslationKey; type: SearchMaskErrorType };
