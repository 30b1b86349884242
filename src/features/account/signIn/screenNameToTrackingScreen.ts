import { AuthenticateTrackingScreen } from '../../../core/user/analytics/authenticateTracking';
import { BookingNavigationHelper } from '../../../navigation/helpers/bookingNavigationHelper';
import { ProfileAreaNavigationHelper } from '../../../navigation/helpers/profileAreaNavigationHelper';
import { BottomTabTypes } from '../../../navigation/routeNames';

const trackingScreens: Readonly<Record<string, AuthenticateTrackingScreen>> = {
  [BottomTabTypes.Home]: AuthenticateTrackingScreen.Home,
  [BookingNavigationHelper.BOOKINGS_SCREEN_NAME]: AuthenticateTrackingScreen.Bookings,
  [ProfileAreaNavigationHelper.NEED_HELP_SCREEN_NAVIGATOR_NAME]: AuthenticateTrackingScreen.NeedHelp,
  [ProfileAreaNavigationHelper.PROFILE_SCREEN_NAVIGATOR_NAME]: AuthenticateTrackingScreen.Account,
  [ProfileAreaNavigationHelper.PERSONAL_DETAILS_SCREEN_NAVIGATOR_NAME]:
    AuthenticateTrackingScreen.PersonalDetails,
  [ProfileAreaNavigationHelper.TRAVEL_BUDDIES_SCREEN_NAVIGATOR_NAME]:
    AuthenticateTrackingScreen.TravelBuddies,
  [BottomTabTypes.Favourites]: AuthenticateTrackingScreen.Favourites,
};

/** How the sign-in events name the screen of a route or tab; nothing for screens that they don't tell. */
export function screenNameToTrackingScreen(name: string): AuthenticateTrackingScreen | undefined {
  return Object.hasOwn(trackingScreens, name) ? trackingScreens[name] : undefined;
}
