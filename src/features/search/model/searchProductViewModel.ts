/*
 * Describes the tabs of the search form, each with its product type, an icon and the key of its
 * title. The static methods hold the fixed combinations, one per product, and the factory of the
 * tabs picks among them by the configured code. Titles are keys and not texts, so they follow the
 * language at the time they are shown.
 */
import type { TranslationKey } from '../../../localization/translationKey';
import type { IconName } from '../../../ui/components/icons/icons';
import { SearchProductType } from './searchVocabulary';

/** A product's tab on the search form. */
export class SearchProductViewModel {
  constructor(
    readonly type: SearchProductType,
    readonly icon: IconName,
    readonly titleKey: TranslationKey,
  ) {}

  /**
   * Makes a new object on each call, like the other static methods, so tabs must be compared by
   * type and not by identity.
   */
  static getFlightSearchProduct(): SearchProductViewModel {
    return new SearchProductViewModel(
      SearchProductType.flight,
      'aIconsProductsFlight32',
      'flights_app.trip_search.flights_title',
    );
  }

  static getHotelSearchProduct(): SearchProductViewModel {
    return new SearchProductViewModel(
      SearchProductType.hotel,
      'aIconsProductsHotel32',
      'flights_app.trip_search.hotels_title',
    );
  }

  static getDPSearchProduct(): SearchProductViewModel {
    return new SearchProductViewModel(
      SearchProductType.dp,
      'aIconsProductsFlighHotel32',
      'flights_app.trip_search.flight_hotel_title',
    );
  }

  /**
   * The package in the title key means this product; the tab of dp has the key for flight and
   * hotel.
   */
  static getHolidaySearchProduct(): SearchProductViewModel {
    return new SearchProductViewModel(
      SearchProductType.holiday,
      'aIconsProductsPauschalreise32',
      'flights_app.trip_search.package_title',
    );
  }

  /** Hotels of the tour operator look like the other hotels. */
  static getHotelSunriseSearchProduct(): SearchProductViewModel {
    // Icon and title equal those of the hotel tab, so only the type tells the two apart.
    return new SearchProductViewModel(
      SearchProductType.hotelSunrise,
      'aIconsProductsHotel32',
      'flights_app.trip_search.hotels_title',
    );
  }

  static getFrenchToSearchProduct(): SearchProductViewModel {
    return new SearchProductViewModel(
      SearchProductType.frenchTo,
      'frenchToIcon',
      'mobile_app.general.products.sejour',
    );
  }
}
