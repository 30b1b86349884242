import { getLocalizedValueFor } from '../../localization/localize';
import { keepPlaceBelow } from '../../navigation/keepPlaceBelow';
import { lazyScreen } from '../../navigation/lazyScreen';
import type { RootStackNavigator } from '../../navigation/rootStack';
import { NavigationRouteNames as Routes } from '../../navigation/routeNames';
import { HeaderBackType } from '../../ui/components/header/headerBackType';
import { getHeaderBackOption, getShadowHeaderOption } from '../../ui/components/header/headerOptions';
import { ShadowType } from '../../ui/tokens/shadows';

/** Call its `preload` where a hotel can be tapped: the page then shows at once. */
export const HotelDetail = lazyScreen(() => import('./detail/page/HotelDetailScreen'));
const ChooseRoom = lazyScreen(() => import('./detail/rooms/ChooseRoomScreen'));
const DetailMap = lazyScreen(() => import('./detail/map/HotelDetailMapScreen'));
const GeneralInfo = lazyScreen(() => import('./detail/sections/HotelDetailGeneralInfoScreen'));
const Facilities = lazyScreen(() => import('./detail/sections/HotelDetailFacilitiesScreen'));
const RoomAmenities = lazyScreen(() => import('./detail/rooms/RoomAmenitiesScreen'));
const CancellationPolicy = lazyScreen(() => import('./detail/rooms/CancellationPolicyModal'));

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
        options={{ ...keepPlaceBelow, headerShown: false }}
      />
      <Stack.Screen
        name={Routes.HotelDetailMap}
        component={DetailMap}
        options={{ ...keepPlaceBelow, presentation: 'modal', headerShown: false }}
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
          ...keepPlaceBelow,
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
