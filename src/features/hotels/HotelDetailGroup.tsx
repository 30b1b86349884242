import { getLocalizedValueFor } from '../../localization/localize';
import { keepPlaceAndSizeBelow, keepPlaceBelow } from '../../navigation/keepPlaceBelow';
import type { RootStackNavigator } from '../../navigation/rootStack';
import { NavigationRouteNames as Routes } from '../../navigation/routeNames';
import { HeaderBackType } from '../../ui/components/header/headerBackType';
import { getHeaderBackOption, getShadowHeaderOption } from '../../ui/components/header/headerOptions';
import { ShadowType } from '../../ui/tokens/shadows';
import {
  CancellationPolicy,
  ChooseRoom,
  Facilities,
  GeneralInfo,
  HotelDetail,
  HotelDetailMap,
  RoomAmenities,
} from './hotelDetailScreens';

/** A hotel with its map, its facilities and its rooms. */
export function HotelDetailGroup(Stack: RootStackNavigator) {
  const modal = {
    ...keepPlaceBelow,
    ...getHeaderBackOption(HeaderBackType.cross),
    presentation: 'modal',
  } as const;
  return (
    <Stack.Group screenOptions={{ headerShown: true }}>
      <Stack.Screen
        name={Routes.HotelDetailScreen}
        component={HotelDetail}
        // Its heart changes the favourites below.
        options={{ ...keepPlaceAndSizeBelow, headerShown: false }}
      />
      <Stack.Screen
        name={Routes.HotelDetailMap}
        component={HotelDetailMap}
        options={{
          ...keepPlaceBelow,
          presentation: 'modal',
          headerShown: false,
          title: getLocalizedValueFor('mobile_app.hdp.filters.map'),
        }}
      />
      <Stack.Screen
        name={Routes.HotelDetailGeneralInfo}
        component={GeneralInfo}
        options={{ ...modal, title: getLocalizedValueFor('mobile_app.hdp.detail.general_information.title') }}
      />
      <Stack.Screen
        name={Routes.HotelDetailPropertyFacilities}
        component={Facilities}
        options={{
          ...modal,
          title: getLocalizedValueFor('mobile_app.hdp.detail.information_and_facilities.title'),
        }}
      />
      <Stack.Screen
        name={Routes.HotelDetailChooseRoom}
        component={ChooseRoom}
        options={{
          ...keepPlaceAndSizeBelow,
          ...getHeaderBackOption(HeaderBackType.arrow),
          ...getShadowHeaderOption(ShadowType.shadow10),
          title: getLocalizedValueFor('mobile_app.hdp.detail.choose_room'),
        }}
      />
      <Stack.Screen
        name={Routes.HotelDetailRoomAmenities}
        component={RoomAmenities}
        options={{
          ...modal,
          ...getShadowHeaderOption(ShadowType.shadow10),
          title: getLocalizedValueFor('mobile_app.hdp.detail.room_details'),
        }}
      />
      <Stack.Screen
        name={Routes.HotelDetailCancellationPolicyModal}
        component={CancellationPolicy}
        options={{
          ...modal,
          title: getLocalizedValueFor('mobile_app.hdp.detail.general_information.category.cancellation'),
        }}
      />
    </Stack.Group>
  );
}
