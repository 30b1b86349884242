import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { ConsentType } from '../../../core/services/consent/consentVocabulary';
import { hasSpecificConsentsInStore } from '../../../core/services/consent/hasSpecificConsentsInStore';
import { AuthenticationNavigationHelper } from '../../../navigation/helpers/authenticationNavigationHelper';
import { getInitialLink } from '../../../navigation/links/getInitialLink';
import { handleExternalLink } from '../../../navigation/links/handleExternalLink';
import { NavigationRouteNames } from '../../../navigation/routeNames';
import { links } from '../../../platform/links';
import { afterArrival } from '../../../ui/utilities/afterArrival';
import { launchAttributionTracking } from '../../consent/attribution/launchAttributionTracking';
import { registerEventHandler } from '../../consent/crm/registerEventHandler';
import { subscribeForConsentSync } from '../../consent/sync/subscribeForConsentSync';
import { updateConsentsBasedOnLanguage } from '../../consent/sync/updateConsentsBasedOnLanguage';
import { showIncentiveToLogInScreenIfNeeded } from './showIncentiveToLogInScreenIfNeeded';

/** A link that opened the app leads somewhere: then nobody is asked to sign in. */
async function followInitialLink(): Promise<void> {
  const link = await getInitialLink();
  if (link) {
    await handleExternalLink(link);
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
  const endListening = links.subscribe((link) => void handleExternalLink(link));
  void followInitialLink();
  const callOff = afterArrival(() => {
    subscribeForConsentSync();
    void launchAttributionTracking(hasSpecificConsentsInStore([ConsentType.Measurement]));
    void registerEventHandler();
    void updateConsentsBasedOnLanguage();
    diContainer.get(ServiceKeys.NetworkStore).getState().synchronise();
  });
  return () => {
    callOff();
    endListening();
  };
}
