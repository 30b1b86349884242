import { userStore } from '../../../core/stores/userStore';
import { BasicStatusBarStyle } from '../../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../../ui/statusBar/useStatusBar';
import { SignedOutBookingsContainer } from '../signedOut/SignedOutBookingsContainer';
import { LoggedUserBookingsListContainer } from './LoggedUserBookingsListContainer';

/** The trips tab: the trips of who is signed in, or the way to an account. */
export default function UserBookingsListContainer() {
  const isSignedIn = userStore((state) => state.user.hasData());
  useStatusBar(BasicStatusBarStyle.dark);
  return isSignedIn ? <LoggedUserBookingsListContainer /> : <SignedOutBookingsContainer />;
}
