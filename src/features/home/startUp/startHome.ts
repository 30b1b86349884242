import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { ConsentType } from '../../../core/services/consent/consentVocabulary';
import { getConsentDetails } from '../../../core/services/consent/getConsentDetails';
import { hasSpecificConsentsInStore } from '../../../core/services/consent/hasSpecificConsentsInStore';
import { AuthenticationNavigationHelper } from '../../../navigation/helpers/authenticationNavigationHelper';
import { isAttributionUrl } from '../../../navigation/links/attributionLinks';
import { getInitialLink } from '../../../navigation/links/getInitialLink';
import { handleExternalLink } from '../../../navigation/links/handleExternalLink';
import { NavigationRouteNames } from '../../../navigation/routeNames';
import { links } from '../../../platform/links';
import { isSignInReturnLink } from '../../../platform/signInReturn';
import { afterArrival } from '../../../ui/utilities/afterArrival';
import { launchAttributionTracking } from '../../consent/attribution/launchAttributionTracking';
import { updateAttributionConsentModeData } from '../../consent/attribution/updateAttributionConsentModeData';
import { registerEventHandler } from '../../consent/crm/registerEventHandler';
import { subscribeForConsentSync } from '../../consent/sync/subscribeForConsentSync';
import { updateConsentsBasedOnLanguage } from '../../consent/sync/updateConsentsBasedOnLanguage';
import { showIncentiveToLogInScreenIfNeeded } from './showIncentiveToLogInScreenIfNeeded';

/** Tells whether the link leads somewhere. */
type FollowLink = (link: string) => Promise<boolean>;

async function resumeSignIn(): Promise<boolean> {
  const signIn = await import('../../../core/user/signIn/authenticate');
  return (await signIn.resumeSignIn()) === true;
}

/** A link that opened the app leads somewhere: then nobody is asked to sign in. */
async function followInitialLink(followLink: FollowLink): Promise<void> {
  const link = await getInitialLink();
  if (link && (await followLink(link))) {
    return;
  }
  await showIncentiveToLogInScreenIfNeeded(() =>
    AuthenticationNavigationHelper.navigateToIncentiveToLoginScreen(NavigationRouteNames.HomeTab),
  );
}

/**
 * The work of the whole app that needs its tabs and its navigation. Each step begins without waiting for the
 * one before and looks after its own failures. Returns a function that ends the listening to links.
 */
export function startHome(): () => void {
  let launching: Promise<void> | undefined;
  const launchAttribution = () => {
    if (!launching) {
      // The service wants to know before it is set up, in every run, whether or not the choice is in sync.
      updateAttributionConsentModeData(getConsentDetails()?.consents);
      launching = launchAttributionTracking(hasSpecificConsentsInStore([ConsentType.Measurement]));
    }
    return launching;
  };
  const followLink: FollowLink = async (link) => {
    if (isSignInReturnLink(link)) {
      return resumeSignIn();
    }
    // Where a short link leads to is told by the attribution service, once that was launched.
    if (isAttributionUrl(link)) {
      await launchAttribution();
    }
    await handleExternalLink(link);
    return true;
  };

  const endListening = links.subscribe((link) => void followLink(link));
  void followInitialLink(followLink);
  const callOff = afterArrival(() => {
    subscribeForConsentSync();
    void launchAttribution();
    void registerEventHandler();
    void updateConsentsBasedOnLanguage();
    diContainer.get(ServiceKeys.NetworkStore).getState().synchronise();
  });
  return () => {
    callOff();
    endListening();
  };
}
