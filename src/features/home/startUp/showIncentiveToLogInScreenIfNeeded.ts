import { atomicAction } from '../../../core/di/atomicAction';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';

/** The traveller sees where he is before he is asked to sign in. */
const DELAY = 500;

/** Failures are known by this name. */
const _showSignInScreenIfNeeded = async function showSignInScreenIfNeeded(openScreen: () => void) {
  const setShown = diContainer.get(ServiceKeys.SetIncentiveToLogInScreenShown);
  const shouldShow = diContainer.get(ServiceKeys.ShouldShowIncentiveToLogInScreen);
  if (await shouldShow()) {
    setTimeout(() => {
      setShown();
      openScreen();
    }, DELAY);
  }
};

export const showIncentiveToLogInScreenIfNeeded = atomicAction(_showSignInScreenIfNeeded);
