import { diContainer } from '../core/di/container';
import { ServiceKeys } from '../core/di/serviceKeys';
import { AuthenticationNavigationHelper } from './helpers/authenticationNavigationHelper';
import { BookingNavigationHelper } from './helpers/bookingNavigationHelper';
import { ChatNavigationHelper } from './helpers/chatNavigationHelper';
import { type CheckoutNavigationHelper, checkoutNavigationHelper } from './helpers/checkoutNavigationHelper';
import {
  type FavouritesNavigationHelper,
  favouritesNavigationHelper,
} from './helpers/favouritesNavigationHelper';
import { FlashSalesNavigationHelper } from './helpers/flashSalesNavigationHelper';
import {
  type HotelDetailNavigationHelper,
  hotelDetailNavigationHelper,
} from './helpers/hotelDetailNavigationHelper';
import { type MainNavigatorHelper, mainNavigatorHelper } from './helpers/mainNavigatorHelper';
import { ProfileAreaNavigationHelper } from './helpers/profileAreaNavigationHelper';
import { type SearchNavigationHelper, searchNavigationHelper } from './helpers/searchNavigationHelper';
import { type NavigationService, navigationService } from './navigationService';

declare module '../core/di/container' {
  interface ServiceRegistry {
    [ServiceKeys.NavigationService]: NavigationService;
    [ServiceKeys.HotelDetailNavigationHelper]: HotelDetailNavigationHelper;
    [ServiceKeys.MainNavigatorHelper]: MainNavigatorHelper;
    [ServiceKeys.BookingNavigationHelper]: typeof BookingNavigationHelper;
    [ServiceKeys.ChatNavigatorHelper]: typeof ChatNavigationHelper;
    [ServiceKeys.ProfileNavigationHelper]: typeof ProfileAreaNavigationHelper;
    [ServiceKeys.CheckoutNavigationHelper]: CheckoutNavigationHelper;
    [ServiceKeys.AuthenticationNavigationHelper]: typeof AuthenticationNavigationHelper;
    [ServiceKeys.FavouritesNavigationHelper]: FavouritesNavigationHelper;
    [ServiceKeys.FlashSalesNavigationHelper]: typeof FlashSalesNavigationHelper;
    [ServiceKeys.SearchNavigationHelper]: SearchNavigationHelper;
  }
}

diContainer.register(ServiceKeys.NavigationService, () => navigationService);
diContainer.register(ServiceKeys.HotelDetailNavigationHelper, () => hotelDetailNavigationHelper);
diContainer.register(ServiceKeys.MainNavigatorHelper, () => mainNavigatorHelper);
diContainer.register(ServiceKeys.BookingNavigationHelper, () => BookingNavigationHelper);
diContainer.register(ServiceKeys.ChatNavigatorHelper, () => ChatNavigationHelper);
diContainer.register(ServiceKeys.ProfileNavigationHelper, () => ProfileAreaNavigationHelper);
diContainer.register(ServiceKeys.CheckoutNavigationHelper, () => checkoutNavigationHelper);
diContainer.register(ServiceKeys.AuthenticationNavigationHelper, () => AuthenticationNavigationHelper);
diContainer.register(ServiceKeys.FavouritesNavigationHelper, () => favouritesNavigationHelper);
diContainer.register(ServiceKeys.FlashSalesNavigationHelper, () => FlashSalesNavigationHelper);
diContainer.register(ServiceKeys.SearchNavigationHelper, () => searchNavigationHelper);
