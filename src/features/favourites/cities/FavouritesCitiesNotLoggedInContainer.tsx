/*
 * Fills the invitation for someone who isn't signed in, with a button that starts the login and
 * shows the user's loading state meanwhile.
 */
import { userStore } from '../../../core/stores/userStore';
import { AuthenticateTrackingScreen } from '../../../core/user/analytics/authenticateTracking';
import { Auth0Screen } from '../../../core/user/signIn/auth0Vocabulary';
import { authenticate } from '../../../core/user/signIn/authenticate';
import { getLocalizedValueFor } from '../../../localization/localize';
import { FavouritesInvitation } from './FavouritesInvitation';

/**
 * Drops the promise, as the button has no use for a result. The outcome arrives through the user
 * store.
 */
const signIn = () => void authenticate(AuthenticateTrackingScreen.Favourites, Auth0Screen.LogIn);

/** Favourites need an account. */
export function FavouritesCitiesNotLoggedInContainer() {
  // The selector picks just the loading flag, so the button follows a sign-in in progress.
  return (
    <FavouritesInvitation
      picture="favouritesManInBed"
      title={getLocalizedValueFor('mobile_app.favourites.not_signed_in.title')}
      body={getLocalizedValueFor('mobile_app.favourites.not_signed_in.description')}
      button={{
        title: getLocalizedValueFor('app.authentication.sign_in.register.title'),
        loading: userStore((state) => state.user.isLoading),
        onPress: signIn,
      }}
    />
  );
}
