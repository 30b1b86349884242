import { useEffect } from 'react';
import { bookingsStore } from '../../../core/stores/bookingsStore';
import { userStore } from '../../../core/stores/userStore';
import { AuthenticateTrackingScreen } from '../../../core/user/analytics/authenticateTracking';
import { Auth0Screen } from '../../../core/user/signIn/auth0Vocabulary';
import { authenticate } from '../../../core/user/signIn/authenticate';
import { withUserLoader } from '../../../ui/components/loaders/withUserLoader';
import { BasicStatusBarStyle } from '../../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../../ui/statusBar/useStatusBar';
import { supportAnalyticsHelper } from '../supportAnalyticsHelper';
import { BookingHelpSectionContainer } from './BookingHelpSectionContainer';
import { ChatBanner } from './ChatBanner';
import { FaqSectionContainer } from './FaqSectionContainer';
import { HelpPage } from './HelpPage';
import { SignInCard } from './SignInCard';

const signIn = () => void authenticate(AuthenticateTrackingScreen.Bookings, Auth0Screen.LogIn);

/** Answers by product, and help with the traveller's own trips. */
export default function NeedHelpContainer() {
  const isSignedIn = userStore((state) => state.user.hasData());
  const { data: trips, isLoading } = bookingsStore((state) => state.tripList);
  const areTripsMissing = bookingsStore((state) => state.areTripsMissing);
  useStatusBar(BasicStatusBarStyle.dark);
  useEffect(() => supportAnalyticsHelper.logNeedHelpScreenShown(), []);

  return isSignedIn ? (
    <NeedHelpScreenLoggedInComposition
      // Who couldn't load the trips may well have some.
      showBanner={trips?.length === 0 && !areTripsMissing && !isLoading}
      isLoading={isLoading && !trips?.length}
    />
  ) : (
    <NeedHelpScreenLoggedOutComposition onSignInPress={signIn} />
  );
}

type LoggedInProps = { showBanner: boolean; isLoading: boolean };

function NeedHelpScreenLoggedInComposition({ showBanner, isLoading }: LoggedInProps) {
  return (
    <HelpPage>
      <FaqSectionContainer />
      <BookingHelpSectionContainer isLoading={isLoading} />
      {showBanner && <ChatBanner />}
    </HelpPage>
  );
}

function NeedHelpScreenLoggedOut({ onSignInPress }: { onSignInPress: () => void }) {
  return (
    <HelpPage>
      <SignInCard onCtaPress={onSignInPress} />
      <FaqSectionContainer />
    </HelpPage>
  );
}

const NeedHelpScreenLoggedOutComposition = withUserLoader(NeedHelpScreenLoggedOut);
