import { DevScreenGroup } from '../devtools/DevScreenGroup';
import { GamesGroup } from '../devtools/GamesGroup';
import { ProfileAreaGroup } from '../features/account/ProfileAreaGroup';
import { CheckoutFunnelGroup } from '../features/checkout/CheckoutFunnelGroup';
import { CheckoutGroup } from '../features/checkout/CheckoutGroup';
import { ConsentGroup } from '../features/consent/ConsentGroup';
import { FlashSalesGroup } from '../features/deals/FlashSalesGroup';
import { FavouritesGroup } from '../features/favourites/FavouritesGroup';
import { FlightFunnelGroup } from '../features/flights/FlightFunnelGroup';
import { TourPlannerGroup } from '../features/home/TourPlannerGroup';
import { HotelDetailGroup } from '../features/hotels/HotelDetailGroup';
import { HotelFunnelGroup } from '../features/hotels/HotelFunnelGroup';
import { DpFunnelGroup } from '../features/packages/DpFunnelGroup';
import { SearchSelectorsGroup } from '../features/search/SearchSelectorsGroup';
import { BookingGroup } from '../features/trips/BookingGroup';
import type { RootStackNavigator } from '../navigation/rootStack';
import { getDefaultHeaderOptions } from '../ui/components/header/headerOptions';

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
    </Stack.Group>
  );
}
