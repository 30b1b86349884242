/*
 * Describes what keeps a search from starting, as a translation key for the text and a type for
 * its place on the form. The static methods pair the two, so that the checks which call them
 * handle neither keys nor types.
 */
import type { TranslationKey } from '../../../localization/translationKey';

/** A package without a destination is told like a hotel search without one. */
export const SearchMaskErrorType = {
  NoOriginOrDestinationSelected: 'NoOriginOrDestinationSelected',
  NoDestinationForHotelSelected: 'NoDestinationForHotelSelected',
  NoDestinationForDPSelected: 'NoDestinationForHotelSelected',
} as const;
/**
 * Built from the values, not the names. Two of the three names share a value, so the type has two
 * members and can't tell a package from a hotel.
 */
export type SearchMaskErrorType = (typeof SearchMaskErrorType)[keyof typeof SearchMaskErrorType];

/** What the search form lacks; the type decides under which field the text shows. */
export class SearchMaskError {
  constructor(
    readonly bodyKey: TranslationKey,
    readonly type: SearchMaskErrorType,
  ) {}

  static noOriginOrDestinationSelected(): SearchMaskError {
    return new SearchMaskError(
      'mobile_app.search.error.no_origin_or_destination.body',
      SearchMaskErrorType.NoOriginOrDestinationSelected,
    );
  }

  static noDestinationForHotelSelected(): SearchMaskError {
    return new SearchMaskError(
      'mobile_app.search.pickers.destination',
      SearchMaskErrorType.NoDestinationForHotelSelected,
    );
  }

  /**
   * Has the type of the flight error but a text about the origin alone, since a package reports
   * its missing destination separately.
   */
  static noOriginForDPSelected(): SearchMaskError {
    return new SearchMaskError(
      'mobile_app.search.pickers.origin',
      SearchMaskErrorType.NoOriginOrDestinationSelected,
    );
  }

  static noDestinationForDPSelected(): SearchMaskError {
    return new SearchMaskError(
      'mobile_app.search.pickers.destination',
      SearchMaskErrorType.NoDestinationForDPSelected,
    );
  }
}
