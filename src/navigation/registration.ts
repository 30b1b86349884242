/*
 * Registers the navigation service and its helpers with the container as a side effect of being
 * imported, so the import has to come before the first lookup. One object supplies both the
 * registrations and their types, which keeps the two in step.
 */
import { type Bound, diContainer } from '../core/di/container';
import { ServiceKeys } from '../core/di/serviceKeys';
import { AuthenticationNavigationHelper } from './helpers/authenticationNavigationHelper';
import { BookingNavigationHelper } from './helpers/bookingNavigationHelper';
import { ChatNavigationHelper } from './helpers/chatNavigationHelper';
import { checkoutNavigationHelper } from './helpers/checkoutNavigationHelper';
import { favouritesNavigationHelper } from './helpers/favouritesNavigationHelper';
import { FlashSalesNavigationHelper } from './helpers/flashSalesNavigationHelper';
import { hotelDetailNavigationHelper } from './helpers/hotelDetailNavigationHelper';
import { mainNavigatorHelper } from './helpers/mainNavigatorHelper';
import { ProfileAreaNavigationHelper } from './helpers/profileAreaNavigationHelper';
import { searchNavigationHelper } from './helpers/searchNavigationHelper';
import { navigationService } from './navigationService';

/**
 * Each arrow reads its import when it is called, not while this object is being built.
 */
const services = {
  [ServiceKeys.NavigationService]: () => navigationService,
  [ServiceKeys.HotelDetailNavigationHelper]: () => hotelDetailNavigationHelper,
  [ServiceKeys.MainNavigatorHelper]: () => mainNavigatorHelper,
  [ServiceKeys.BookingNavigationHelper]: () => BookingNavigationHelper,
  [ServiceKeys.ChatNavigatorHelper]: () => ChatNavigationHelper,
  [ServiceKeys.ProfileNavigationHelper]: () => ProfileAreaNavigationHelper,
  [ServiceKeys.CheckoutNavigationHelper]: () => checkoutNavigationHelper,
  [ServiceKeys.AuthenticationNavigationHelper]: () => AuthenticationNavigationHelper,
  [ServiceKeys.FavouritesNavigationHelper]: () => favouritesNavigationHelper,
  [ServiceKeys.FlashSalesNavigationHelper]: () => FlashSalesNavigationHelper,
  // Binds the function itself; the widget links, for one, call it to reach the helper's methods.
  [ServiceKeys.SearchNavigationHelper]: () => searchNavigationHelper,
};

declare module '../core/di/container' {
  // Merges with the container's own interface, so a new entry in services needs no second
  // declaration.
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
