import { useCallback } from 'react';
import { AuthenticateTrackingScreen } from '../../../core/user/analytics/authenticateTracking';
import { authenticate } from '../../../core/user/signIn/authenticate';
import { useSignedIn } from '../../../core/user/signIn/useSignedIn';
import { getLocalizedValueFor } from '../../../localization/localize';
import { navigationService } from '../../../navigation/navigationService';
import { AlmostDone } from './AlmostDone';
import { useEmailLink } from './useEmailLink';

export default function AlmostDoneScreen() {
  const openInbox = useEmailLink({ cancelLabel: getLocalizedValueFor('app.general.cancel') });
  const onGoToInboxPress = useCallback(() => {
    // Without a mail app there is nothing more to offer, and the failure has been recorded.
    openInbox().catch(() => undefined);
  }, [openInbox]);
  const onGoBackToSignInPress = useCallback(() => {
    navigationService.popToTop();
    void authenticate(AuthenticateTrackingScreen.Almost);
  }, []);
  useSignedIn(navigationService.popToTop);
  return <AlmostDone onGoToInboxPress={onGoToInboxPress} onGoBackToSignInPress={onGoBackToSignInPress} />;
}
