import { DevScreenGroup } from '../devtools/DevScreenGroup';
import { GamesGroup } from '../devtools/GamesGroup';
import { ProfileAreaGroup } from '../features/account/ProfileAreaGroup';
import { AuthenticationGroup } from '../features/account/signIn/AuthenticationGroup';
import { CheckoutFunnelGroup } from '../features/checkout/CheckoutFunnelGroup';
import { CheckoutGroup } from '../features/checkout/CheckoutGroup';
import { ConsentGroup } from '../features/consent/ConsentGroup';
import { FlashSalesGroup } from '../features/deals/FlashSalesGroup';
import { FavouritesGroup } from '../features/favourites/FavouritesGroup';
import { FlightFunnelGroup } from '../features/flights/FlightFunnelGroup';
import { GalleryGroup } from '../features/gallery/GalleryGroup';
import { TourPlannerGroup } from '../features/home/TourPlannerGroup';
import { HotelDetailGroup } from '../features/hotels/HotelDetailGroup';
import { HotelFunnelGroup } from '../features/hotels/HotelFunnelGroup';
import { DpFunnelGroup } from '../features/packages/DpFunnelGroup';
import { SearchSelectorsGroup } from '../features/search/SearchSelectorsGroup';
import { BookingGroup } from '../features/trips/BookingGroup';
import { getLocalizedValueFor } from '../localization/localize';
import { ChatNavigationHelper } from '../navigation/helpers/chatNavigationHelper';
import { keepPlaceBelow } from '../navigation/keepPlaceBelow';
import { lazyScreen } from '../navigation/lazyScreen';
import type { RootStackNavigator } from '../navigation/rootStack';
import { WebViewGroup } from '../navigation/webView/WebViewGroup';
import { HeaderBackType } from '../ui/components/header/headerBackType';
import { getDefaultHeaderOptions, getHeaderBackOption } from '../ui/components/header/headerOptions';

const ChatScreen = lazyScreen(() => import('../features/support/chat/ChatScreen'));
const SearchScreen = lazyScreen(() => import('../features/search/form/SearchScreen'));

/** Every screen that opens above the tabs: the features' own groups, then the shared screens. */
export function HomeGroup(Stack: RootStackNavigator) {
  return (
    <Stack.Group screenOptions={getDefaultHeaderOptions()}>
      {FlightFunnelGroup(Stack)}
      {HotelFunnelGroup(Stack)}
      {HotelDetailGroup(Stack)}
      {DevScreenGroup(Stack)}
      {SearchSelectorsGroup(Stack)}
      {BookingGroup(Stack)}
      {ProfileAreaGroup(Stack)}
      {CheckoutFunnelGroup(Stack)}
      {GamesGroup(Stack)}
      {TourPlannerGroup(Stack)}
      {ConsentGroup(Stack)}
      {FlashSalesGroup(Stack)}
      {DpFunnelGroup(Stack)}
      {CheckoutGroup(Stack)}
      {FavouritesGroup(Stack)}
      <Stack.Screen
        name="SearchScreen"
        component={SearchScreen}
        options={{ title: getLocalizedValueFor('flights_app.multi_home.bottom_nav.search') }}
      />
      <Stack.Screen
        name={ChatNavigationHelper.CHAT_SCREEN}
        component={ChatScreen}
        options={{
          ...keepPlaceBelow,
          headerShown: true,
          presentation: 'modal',
          gestureEnabled: false,
          title: getLocalizedValueFor(ChatNavigationHelper.CHAT_TITLE),
          ...getHeaderBackOption(HeaderBackType.cross),
        }}
      />
      {AuthenticationGroup(Stack)}
      {WebViewGroup(Stack)}
      {GalleryGroup(Stack)}
    </Stack.Group>
  );
}
