import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { type GetUniqueIdentifier, getUniqueIdentifier } from './getUniqueIdentifier';
import { setIncentiveToLogInScreenShown } from './signIn/setIncentiveToLogInScreenShown';
import { shouldShowIncentiveToLogInScreen } from './signIn/shouldShowIncentiveToLogInScreen';
import { trackSignInModalShown } from './signIn/signInModalTracking';

declare module '../../core/di/container' {
  interface ServiceRegistry {
    [ServiceKeys.GetUniqueIdentifier]: GetUniqueIdentifier;
    [ServiceKeys.SetIncentiveToLogInScreenShown]: () => void;
    [ServiceKeys.ShouldShowIncentiveToLogInScreen]: () => Promise<boolean | undefined>;
    [ServiceKeys.TrackSignInModalShown]: typeof trackSignInModalShown;
  }
}

diContainer.register(ServiceKeys.GetUniqueIdentifier, () => getUniqueIdentifier);
diContainer.register(ServiceKeys.SetIncentiveToLogInScreenShown, () => setIncentiveToLogInScreenShown);
diContainer.register(ServiceKeys.ShouldShowIncentiveToLogInScreen, () => shouldShowIncentiveToLogInScreen);
diContainer.register(ServiceKeys.TrackSignInModalShown, () => trackSignInModalShown);
