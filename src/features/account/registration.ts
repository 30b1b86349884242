import { type Bound, diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { getUniqueIdentifier } from './getUniqueIdentifier';
import { setIncentiveToLogInScreenShown } from './signIn/setIncentiveToLogInScreenShown';
import { shouldShowIncentiveToLogInScreen } from './signIn/shouldShowIncentiveToLogInScreen';
import { trackSignInModalShown } from './signIn/signInModalTracking';

const services = {
  [ServiceKeys.GetUniqueIdentifier]: () => getUniqueIdentifier,
  [ServiceKeys.SetIncentiveToLogInScreenShown]: () => setIncentiveToLogInScreenShown,
  [ServiceKeys.ShouldShowIncentiveToLogInScreen]: () => shouldShowIncentiveToLogInScreen,
  [ServiceKeys.TrackSignInModalShown]: () => trackSignInModalShown,
};

declare module '../../core/di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
