import '../../../app/registrationRoot';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { keyValueStorage } from '../../../core/networking/storage/keyValueStorage';
import { encryptedAuthenticationTokenProvider } from '../../../core/networking/tokens/encryptedAuthenticationTokenProvider';
import { Resource } from '../../../core/resource';
import { aConsentChoice } from '../../../core/services/consent/consentBuilders';
import { ConsentType } from '../../../core/services/consent/consentVocabulary';
import { ErrorMonitoringApi } from '../../../core/services/errorMonitoring/errorMonitoringApi';
import { consentStore } from '../../../core/stores/consentStore';
import { userStore } from '../../../core/stores/userStore';
import { sessions } from '../../../core/user/session/sessions';
import { SIGNED_OUT } from '../../../core/user/session/signOut';
import { Auth0Service } from '../../../core/user/signIn/auth0Service';
import { encryptedTravelBuddiesStorage } from '../../../core/user/storage/encryptedTravelBuddiesStorage';
import { encryptedUserStorage } from '../../../core/user/storage/encryptedUserStorage';
import { TravelBuddy } from '../../../core/user/travelBuddy';
import { kestBackendUserSessionService } from '../../../core/user/userSession';
import { otherWindows } from '../../../platform/otherWindows';
import { webViewCookies } from '../../../platform/webView/webViewCookies';
import { anAccountOwner, somePersonalDetails } from '../accountBuilders';
import { deleteAccountOf } from './deleteAccount';

const owner = anAccountOwner();
const identity = Auth0Service.getInstance();
const deletion = jest.spyOn(kestBackendUserSessionService, 'deleteAccount');
const clearLog = jest.fn(async () => true);
diContainer.register(ServiceKeys.ClearLoggingData, () => clearLog);

beforeEach(async () => {
  deletion.mockResolvedValue(true);
  userStore.setState({ user: new Resource(owner) });
  await identity.saveCredentials({ accessToken: 'token', idToken: 'id' });
  await encryptedAuthenticationTokenProvider.set('token');
  await encryptedUserStorage.set(owner);
  await encryptedTravelBuddiesStorage.save('hash', [new TravelBuddy(0, somePersonalDetails('Ada'))]);
});

const isSignedIn = () => userStore.getState().user.data !== undefined;

test('nothing of a deleted account stays on the device, nor in the app’s other windows', async () => {
  const tellWindows = jest.spyOn(otherWindows, 'tell');
  const signOutOfWebPages = jest.spyOn(webViewCookies, 'clearAll');
  const consentDetails = { ...aConsentChoice([ConsentType.Technical]), email: 'ada@mail.example' };
  consentStore.setState({ consentDetails, inSync: true });
  await keyValueStorage.setItem('saved_events', '{"8001002":["event"]}');
  await keyValueStorage.setItem('start_date', '1');
  const recordError = jest.spyOn(ErrorMonitoringApi.getInstance(), 'recordError');
  expect(await deleteAccountOf(owner)).toBe(true);
  await expect(identity.getCredentials()).rejects.toThrow('No credentials');
  expect(await encryptedAuthenticationTokenProvider.get()).toBeUndefined();
  expect(await encryptedUserStorage.get()).toBeUndefined();
  expect(await encryptedTravelBuddiesStorage.get('hash')).toEqual([]);
  expect(await keyValueStorage.getItem('saved_events')).toBeUndefined();
  expect(consentStore.getState()).toMatchObject({
    consentDetails: { ...consentDetails, email: undefined },
    inSync: true,
  });
  expect(isSignedIn()).toBe(false);
  expect(tellWindows).toHaveBeenCalledWith(SIGNED_OUT);
  expect(signOutOfWebPages).toHaveBeenCalledTimes(1);
  expect(clearLog).toHaveBeenCalled();
  expect(recordError).not.toHaveBeenCalled();
});

test('a token that can’t be removed doesn’t keep the traveller signed in', async () => {
  jest.spyOn(encryptedAuthenticationTokenProvider, 'remove').mockResolvedValueOnce(false);
  expect(await deleteAccountOf(owner)).toBe(true);
  expect(await encryptedUserStorage.get()).toBeUndefined();
  expect(isSignedIn()).toBe(false);
});

test('whoever has signed in meanwhile stays', async () => {
  deletion.mockImplementation(async () => {
    sessions.begin();
    return true;
  });
  await deleteAccountOf(owner);
  expect(await encryptedTravelBuddiesStorage.get('hash')).toEqual([]);
  expect(isSignedIn()).toBe(true);
});

test('an account that the back end keeps changes nothing', async () => {
  deletion.mockRejectedValue(500);
  expect(await deleteAccountOf(owner)).toBe(false);
  expect(await encryptedTravelBuddiesStorage.get('hash')).toHaveLength(1);
  expect(isSignedIn()).toBe(true);
});
