/*
 * Joins the route maps of the shell and the features into one type, derives the route names from
 * it and hands it to React Navigation as the app-wide default. Being an intersection, it would
 * demand both sets of parameters from a route declared in two maps.
 */
import type { DevtoolsRoutes } from '../devtools/routes';
import type { AccountRoutes } from '../features/account/routes';
import type { CheckoutRoutes } from '../features/checkout/routes';
import type { ConsentRoutes } from '../features/consent/routes';
import type { DealsRoutes } from '../features/deals/routes';
import type { FavouritesRoutes } from '../features/favourites/routes';
import type { FlightRoutes } from '../features/flights/routes';
import type { HomeRoutes } from '../features/home/routes';
import type { HotelRoutes } from '../features/hotels/routes';
import type { PackageRoutes } from '../features/packages/routes';
import type { SearchRoutes } from '../features/search/routes';
import type { SupportRoutes } from '../features/support/routes';
import type { TripRoutes } from '../features/trips/routes';
import type { MainRoutes } from './routes';

/** Every screen of the app with its parameters: a wrong route or a missing parameter is a compile error. */
export type RootParamList = MainRoutes &
  AccountRoutes &
  CheckoutRoutes &
  ConsentRoutes &
  DealsRoutes &
  FavouritesRoutes &
  FlightRoutes &
  HomeRoutes &
  HotelRoutes &
  PackageRoutes &
  SearchRoutes &
  SupportRoutes &
  TripRoutes &
  DevtoolsRoutes;

/**
 * The intersection with string drops number and symbol keys.
 */
export type RouteName = keyof RootParamList & string;

declare global {
  namespace ReactNavigation {
    // Extends through an alias, because in here the name RootParamList means this interface and
    // would refer to itself.
    interface RootParamList extends RootRoutes {}
  }
}
type RootRoutes = RootParamList;
