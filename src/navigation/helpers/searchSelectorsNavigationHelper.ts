import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import type { DatesSelectionType, SearchProductType } from '../../features/search/model/searchVocabulary';
import type { CalendarProps, FlexibleDatesProps, SearchRoutes } from '../../features/search/routes';

const navigation = () => diContainer.get(ServiceKeys.NavigationService);

type Travellers = SearchRoutes['TravellersSelector'];
type Rooms = SearchRoutes['TravellersRoomsSelector'];
type Places = SearchRoutes['OriginDestinationSelector'];

/** Opens the screens on which travellers choose dates, travellers and places. */
export class SearchSelectorsNavigationHelper {
  static readonly TRAVELLERS_PICKER_SCREEN_NAVIGATION_NAME = 'TravellersSelector';
  static readonly TRAVELLERS_ROOMS_PICKER_SCREEN_NAVIGATION_NAME = 'TravellersRoomsSelector';
  static readonly ORIGIN_DESTINATION_PICKER_SCREEN_NAVIGATION_NAME = 'OriginDestinationSelector';
  static readonly SEARCH_DATES_SELECTION_SCREEN_NAVIGATION_NAME = 'SearchDatesSelectionScreen';

  static navigateToSearchDatesSelectionScreen(
    productType: SearchProductType,
    calendarProps: CalendarProps,
    flexibleDatesProps: FlexibleDatesProps,
    datesSelectionType?: DatesSelectionType,
    allowFlexibleDates = true,
  ): void {
    navigation().navigate(SearchSelectorsNavigationHelper.SEARCH_DATES_SELECTION_SCREEN_NAVIGATION_NAME, {
      datesSelectionType,
      productType,
      calendarProps,
      flexibleDatesProps,
      allowFlexibleDates,
    });
  }

  static navigateToTravellersPickerScreen(
    travellers: Travellers['travellers'],
    maxPassengers: number,
    vtSubSource: string | undefined,
    onUpdateTravellers: Travellers['onUpdateTravellers'],
  ): void {
    navigation().navigate(SearchSelectorsNavigationHelper.TRAVELLERS_PICKER_SCREEN_NAVIGATION_NAME, {
      travellers,
      maxPassengers,
      vtSubSource,
      onUpdateTravellers,
    });
  }

  static navigateToTravellersRoomsPickerScreen(
    productType: SearchProductType,
    vtSubSource: string | undefined,
    travellers: Rooms['travellers'],
    datesSelectionType: DatesSelectionType | undefined,
    onUpdateSearchMask: Rooms['onUpdateSearchMask'],
  ): void {
    navigation().navigate(SearchSelectorsNavigationHelper.TRAVELLERS_ROOMS_PICKER_SCREEN_NAVIGATION_NAME, {
      productType,
      vtSubSource,
      travellers,
      datesSelectionType,
      onUpdateSearchMask,
    });
  }

  static navigateToOriginDestinationPickerScreen(
    productType: SearchProductType,
    isSelectingOrigin: boolean,
    onSearchLocationSave: Places['onSearchLocationSave'],
    showSpecialDestinations = false,
    isInspiration?: boolean,
    tourPlanner?: boolean,
  ): void {
    navigation().navigate(SearchSelectorsNavigationHelper.ORIGIN_DESTINATION_PICKER_SCREEN_NAVIGATION_NAME, {
      productType,
      isSelectingOrigin,
      onSearchLocationSave,
      showSpecialDestinations,
      isInspiration,
      tourPlanner,
    });
  }
}
