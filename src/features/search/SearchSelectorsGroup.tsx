import { getLocalizedValueFor } from '../../localization/localize';
import { SearchSelectorsNavigationHelper } from '../../navigation/helpers/searchSelectorsNavigationHelper';
import { keepPlaceBelow } from '../../navigation/keepPlaceBelow';
import type { RootStackNavigator } from '../../navigation/rootStack';
import { HeaderBackType } from '../../ui/components/header/headerBackType';
import { getHeaderBackOption, getShadowHeaderOption } from '../../ui/components/header/headerOptions';
import { ShadowType } from '../../ui/tokens/shadows';
import {
  DatesSelection,
  OriginDestinationPicker,
  TravellersPicker,
  TravellersRoomsPicker,
} from './selectorScreens';

/** The pickers of the search form: travellers, rooms, places and dates. */
export function SearchSelectorsGroup(Stack: RootStackNavigator) {
  return (
    <Stack.Group
      // The header of results opens them too.
      screenOptions={{ ...keepPlaceBelow, gestureEnabled: false, headerShown: true, presentation: 'modal' }}
    >
      <Stack.Screen
        name={SearchSelectorsNavigationHelper.TRAVELLERS_PICKER_SCREEN_NAVIGATION_NAME}
        component={TravellersPicker}
        options={{
          title: getLocalizedValueFor('flights_app.trip_search.travellers'),
          ...getHeaderBackOption(HeaderBackType.cancel),
          ...getShadowHeaderOption(ShadowType.shadow10),
        }}
      />
      <Stack.Screen
        name={SearchSelectorsNavigationHelper.TRAVELLERS_ROOMS_PICKER_SCREEN_NAVIGATION_NAME}
        component={TravellersRoomsPicker}
        options={{
          title: getLocalizedValueFor('flights_app.trip_search.travellers'),
          ...getHeaderBackOption(HeaderBackType.cross),
          ...getShadowHeaderOption(ShadowType.shadow10),
        }}
      />
      <Stack.Screen
        name={SearchSelectorsNavigationHelper.ORIGIN_DESTINATION_PICKER_SCREEN_NAVIGATION_NAME}
        component={OriginDestinationPicker}
        options={{
          ...getHeaderBackOption(HeaderBackType.cross),
          ...getShadowHeaderOption(ShadowType.shadow10),
        }}
      />
      <Stack.Screen
        name={SearchSelectorsNavigationHelper.SEARCH_DATES_SELECTION_SCREEN_NAVIGATION_NAME}
        component={DatesSelection}
        options={{
          title: getLocalizedValueFor('mobile_app.search.dates'),
          ...getHeaderBackOption(HeaderBackType.cross),
        }}
      />
    </Stack.Group>
  );
}
