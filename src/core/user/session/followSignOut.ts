import { otherWindows } from '../../../platform/otherWindows';
import { userStore } from '../../stores/userStore';
import { clearUserAuthenticationState } from '../analytics/clearUserAuthenticationState';
import { clearAuthentication } from './clearAuthentication';
import { resetBookings } from './resetBookings';
import { sessions } from './sessions';
import { SIGNED_OUT } from './signOut';

/**
 * Whoever signs out in one window of the browser is signed out in all. The storage is empty by then. Where nobody is
 * signed in, what was typed stays.
 */
export const followSignOut = (): (() => void) =>
  otherWindows.listen((message) => {
    if (message === SIGNED_OUT && userStore.getState().user.hasData()) {
      sessions.begin();
      clearAuthentication();
      void resetBookings();
      void clearUserAuthenticationState();
    }
  });
