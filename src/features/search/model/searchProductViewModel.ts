import type { TranslationKey } from '../../../localization/translationKey';
import type { IconName } from '../../../ui/components/icons/icons';
import { SearchProductType } from './searchVocabulary';

/** A product's tab on the search form. */
export type SearchProductViewModel = {
  readonly type: SearchProductType;
  readonly icon: IconName;
  readonly titleKey: TranslationKey;
};

/** Hotels of the tour operator look like the other hotels. */
export const searchProductViewModels: Readonly<Record<SearchProductType, SearchProductViewModel>> = {
  flight: {
    type: SearchProductType.flight,
    icon: 'aIconsProductsFlight32',
    titleKey: 'flights_app.trip_search.flights_title',
  },
  hotel: {
    type: SearchProductType.hotel,
    icon: 'aIconsProductsHotel32',
    titleKey: 'flights_app.trip_search.hotels_title',
  },
  dp: {
    type: SearchProductType.dp,
    icon: 'aIconsProductsFlighHotel32',
    titleKey: 'flights_app.trip_search.flight_hotel_title',
  },
  holiday: {
    type: SearchProductType.holiday,
    icon: 'aIconsProductsPauschalreise32',
    titleKey: 'flights_app.trip_search.package_title',
  },
  'hotel-sunrise': {
    type: SearchProductType.hotelSunrise,
    icon: 'aIconsProductsHotel32',
    titleKey: 'flights_app.trip_search.hotels_title',
  },
  'french-to': {
    type: SearchProductType.frenchTo,
    icon: 'frenchToIcon',
    titleKey: 'mobile_app.general.products.sejour',
  },
};
