import '../../features/consent/registration';
import '../../features/trips/registration';
import '../config/registration';
import '../networking/registration';
import '../services/betaFeatures/registration';
import '../services/registration';
import './registration';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';
import * as SecureStore from 'expo-secure-store';
import { Traveller } from '../../features/checkout/cart/traveller';
import { flightFunnelStore } from '../../features/checkout/store/flightFunnelStore';
import { getSearchUserId } from '../../features/hotels/search/query/getSearchUserId';
import { BookingNetworkingClientServiceProvider } from '../../features/trips/data/backEnd/endpoints';
import { aTrip } from '../../features/trips/tripBuilders';
import { encryptedStorage } from '../../platform/encryptedStorage';
import { httpClient } from '../../platform/httpClient';
import type { Credentials } from '../../platform/identityProvider';
import { otherWindows } from '../../platform/otherWindows';
import { productAnalytics } from '../../platform/productAnalytics';
import { remoteConfiguration } from '../../platform/remoteConfiguration';
import { signInWindow } from '../../platform/signInWindow';
import { telemetry } from '../../platform/telemetry';
import { webViewCookies } from '../../platform/webView/webViewCookies';
import { FirebaseDefaultRemoteConfig } from '../config/firebaseDefaultRemoteConfig';
import { diContainer } from '../di/container';
import { ServiceKeys } from '../di/serviceKeys';
import { networkingClientOptionsBuilder } from '../networking/client/networkingClientOptionsBuilder';
import { StorageKeys } from '../networking/storage/storageKeys';
import { encryptedAuthenticationTokenProvider } from '../networking/tokens/encryptedAuthenticationTokenProvider';
import { encryptedStorageMPTokenProvider } from '../networking/tokens/encryptedStorageMPTokenProvider';
import { jwtTokenUUIDProvider } from '../networking/tokens/jwTokenUUIDProvider';
import { qortivApiKeyProvider } from '../networking/tokens/qortivApiKeyProvider';
import { Resource } from '../resource';
import { aConsentChoice } from '../services/consent/consentBuilders';
import { ConsentType } from '../services/consent/consentVocabulary';
import { localDeviceUtility } from '../services/device/localDeviceUtility';
import { publisherSubscriberService } from '../services/events/publisherSubscriberService';
import { bookingsStore, initialState as noBookings } from '../stores/bookingsStore';
import { consentStore } from '../stores/consentStore';
import { userStore } from '../stores/userStore';
import { UserNetworkingClientServiceProvider } from './account/userNetworkingClientServiceProvider';
import { setupNetworkInterceptors } from './interceptors/setupNetworkInterceptors';
import { PersonalDetails } from './personalDetails';
import { finishSignOut } from './session/finishSignOut';
import { followSignOut } from './session/followSignOut';
import { getValidCredentials } from './session/getValidCredentials';
import { sessions } from './session/sessions';
import { setTravelBuddies } from './session/setTravelBuddies';
import { signOut } from './session/signOut';
import { trelmoDistributedSessionService } from './session/trelmoDistributedSessionService';
import { Auth0Service } from './signIn/auth0Service';
import { authenticate, resumeSignIn } from './signIn/authenticate';
import { encryptedTravelBuddiesStorage } from './storage/encryptedTravelBuddiesStorage';
import { encryptedUserStorage } from './storage/encryptedUserStorage';
import { TravelBuddy } from './travelBuddy';
import { apiCachedKeyGroupManager, networkingClientWithCache } from './userSession';

const secrets: Map<string, string> = Reflect.get(SecureStore, 'entries');
const aToken = (claims: object) => `e30.${Buffer.from(JSON.stringify(claims)).toString('base64url')}.x`;
const credentials: Credentials = {
  accessToken: 'new-access-token',
  idToken: aToken({ strategy: 'google-oauth2' }),
};
const account = {
  accountId: 7,
  hashedAccountId: 'h7',
  name: 'Ana',
  lastName: 'Ruiz',
  email: 'ana@mail.example',
};

/** What the back ends answer: by default they take only the fresh access token. */
type Answer = { status?: number; data?: unknown; headers?: Record<string, string> };
const answer = jest.fn((request: InternalAxiosRequestConfig): Answer => {
  const isFresh = request.headers.Authorization === 'bearer new-access-token';
  return isFresh ? { data: { data: account } } : { status: 401 };
});
const prefetchTrips = jest.fn(async () => undefined);
/** As a device does with what it stores. */
const takeTime = () => new Promise<void>((resolve) => setImmediate(resolve));
const identity = {
  authorize: jest.fn(async () => credentials),
  resume: jest.fn<ReturnType<Auth0Service['resume']>, []>(async () => undefined),
  getCredentials: jest.fn(async () => credentials),
  saveCredentials: jest.fn(takeTime),
  clearCredentials: jest.fn(takeTime),
};

async function send(config: InternalAxiosRequestConfig): Promise<AxiosResponse> {
  const { status = 200, data, headers = {} } = answer(config);
  const response = { status, statusText: '', data, headers, config };
  if (status >= 400) {
    throw new AxiosError(`Status ${status}`, undefined, config, {}, response);
  }
  return response;
}

const eventsNamed = (name: string) =>
  telemetry
    .recent()
    .filter((event) => event.name === name || event.message === name)
    .map(({ parameters }) => parameters);
/** Signing in clears what an earlier session left. */
const signIn = async () => {
  await authenticate('Home');
  identity.clearCredentials.mockClear();
};
const changePassword = () =>
  networkingClientWithCache.put(
    UserNetworkingClientServiceProvider.ChangePassword(),
    [],
    networkingClientOptionsBuilder.build(),
    {},
  );
const saveAccount = (token = 'bearer old') =>
  networkingClientWithCache.put(
    UserNetworkingClientServiceProvider.UpdatePersonalDetailsAndContactInfo(),
    [],
    networkingClientOptionsBuilder.build(false, false, false, token),
    { name: 'Ána "A"' },
  );

beforeAll(async () => {
  await remoteConfiguration.setDefaults(FirebaseDefaultRemoteConfig);
  // Its requests would come between those that are counted here.
  diContainer.register(ServiceKeys.PrefetchTrips, () => prefetchTrips);
  // Analytics may know who the traveller is.
  consentStore.setState({ consentDetails: aConsentChoice(Object.values(ConsentType)) });
  httpClient.defaults.adapter = send;
  setupNetworkInterceptors();
  jest.spyOn(Auth0Service, 'getInstance').mockReturnValue(identity as unknown as Auth0Service);
});

beforeEach(async () => {
  await encryptedStorage.clear();
  await AsyncStorage.clear();
  jest.clearAllMocks();
  userStore.setState({ user: new Resource(), authToken: new Resource(), travelBuddies: [] });
});

describe('signing in', () => {
  test('stores the traveller, with the travel buddies by name', async () => {
    const buddies = ['Zoe', 'Émile', 'Bob'].map(
      (name, id) => new TravelBuddy(id, new PersonalDetails(undefined, name)),
    );
    await encryptedTravelBuddiesStorage.save('h7', buddies);
    await expect(authenticate('Home')).resolves.toBe(true);

    const { user, authToken, travelBuddies } = userStore.getState();
    expect(user.data?.personalDetails.displayName).toBe('Ana Ruiz');
    expect(authToken.data).toBe('new-access-token');
    // What an earlier session has left goes first, or it takes the new one along.
    const [clearing] = identity.clearCredentials.mock.invocationCallOrder;
    expect(clearing).toBeLessThan(identity.saveCredentials.mock.invocationCallOrder[0]);
    expect(travelBuddies.map(({ personalDetails }) => personalDetails.name)).toEqual(['Bob', 'Émile', 'Zoe']);
    expect(prefetchTrips).toHaveBeenCalledTimes(1);
    const stored = await encryptedUserStorage.get();
    expect(stored?.signInPlatform).toBe('google');
    expect(stored?.accountIdentifiers).toEqual(user.data?.accountIdentifiers);
    expect(eventsNamed('sign_in').at(-1)).toMatchObject({
      event_action: 'login_success',
      app_screen_name: 'Home',
      event_label: 'google',
      user_accountId: 'h7',
    });
  });

  test('opens one page for two taps', async () => {
    const taps = [authenticate('Home'), authenticate('Home')];
    await expect(Promise.all(taps)).resolves.toEqual([true, undefined]);
    expect(identity.authorize).toHaveBeenCalledTimes(1);
  });

  test('opens the window in the press itself, else Safari blocks it, and leaves none open', async () => {
    const [open, close] = [jest.spyOn(signInWindow, 'open'), jest.spyOn(signInWindow, 'close')];
    identity.authorize.mockRejectedValueOnce(new Error('No connection'));
    const end = authenticate('Home');
    expect(open).toHaveBeenCalledTimes(1);
    await end;
    expect(close).toHaveBeenCalledTimes(1);
  });

  test('goes on when the page comes back after all', async () => {
    identity.authorize.mockRejectedValueOnce(new Error('The sign-in was cancelled'));
    await authenticate('Favourites');
    await expect(resumeSignIn()).resolves.toBe(false);
    expect(userStore.getState().user.hasData()).toBe(false);
    identity.resume.mockResolvedValueOnce(async () => credentials);
    await expect(resumeSignIn()).resolves.toBe(true);
    expect(userStore.getState().user.data?.personalDetails.displayName).toBe('Ana Ruiz');
    expect(eventsNamed('sign_in').at(-1)).toMatchObject({
      event_action: 'login_success',
      app_screen_name: 'Favourites',
    });
  });

  test('doesn’t name who refuses to be measured', async () => {
    const { consentDetails } = consentStore.getState();
    const others = Object.values(ConsentType).filter((type) => type !== ConsentType.Measurement);
    consentStore.setState({ consentDetails: aConsentChoice(others) });
    await authenticate('Home');
    productAnalytics.logEvent('next');
    const [event] = telemetry.recent().slice(-1);
    consentStore.setState({ consentDetails });
    expect(event).toMatchObject({ userId: null, userProperties: { logged_in: 'true' } });
    expect(JSON.stringify(event)).not.toContain('h7');
  });

  test('shows nothing of a traveller whose own sign-in failed halfway', async () => {
    const readTrips = () => {
      const endpoint = BookingNetworkingClientServiceProvider.BookingOrders();
      return networkingClientWithCache.get(endpoint, [], [], networkingClientOptionsBuilder.build());
    };
    answer.mockReturnValueOnce({ status: 500 });
    await authenticate('Home');
    answer.mockReturnValueOnce({ data: 'trips of the first' });
    await readTrips();
    bookingsStore.setState({ tripList: { data: [aTrip()], isLoading: false } });

    await authenticate('Home');
    expect(bookingsStore.getState()).toEqual(noBookings);
    answer.mockReturnValueOnce({ data: 'trips of the second' });
    await expect(readTrips()).resolves.toBe('trips of the second');
  });

  test.each([
    ['access_denied: EMAIL_VERIFICATION_PENDING', false, 'registration_success', 0],
    ['The sign-in was cancelled', false, 'cancel', 0],
    ['No connection', undefined, 'click', 1],
  ])('the page ends with "%s"', async (message, result, action, toasts) => {
    const showToast = jest.fn();
    publisherSubscriberService.subscribe('toast_show', showToast);
    identity.authorize.mockRejectedValueOnce(new Error(message));
    await expect(authenticate('Bookings', 'signup')).resolves.toBe(result);
    expect(eventsNamed('sign_in').at(-1)).toMatchObject({ event_action: action });
    expect(userStore.getState().user).toEqual(new Resource());
    expect(userStore.getState().authToken.hasError()).toBe(true);
    publisherSubscriberService.unsubscribe('toast_show');
    expect(showToast).toHaveBeenCalledTimes(toasts);
  });

  test.each([
    [false, true],
    [true, false],
  ])('on Android (%s) the app waits while the page is open: %s', async (isAndroid, isLoading) => {
    jest.spyOn(localDeviceUtility, 'isAndroid').mockReturnValueOnce(isAndroid);
    identity.authorize.mockImplementationOnce(async () => {
      expect(userStore.getState().user.isLoading).toBe(isLoading);
      return credentials;
    });
    await expect(authenticate('Home')).resolves.toBe(true);
  });

  test.each([
    ['cannot be fetched', { status: 500 }, '500'],
    ['comes without any detail', { data: { errors: [] } }, '1002'],
  ])('an account that %s leaves nobody signed in', async (_how, reply, status) => {
    answer.mockReturnValueOnce(reply);
    const showToast = jest.fn();
    publisherSubscriberService.subscribe('toast_show', showToast);
    await expect(authenticate('Home')).resolves.toBeUndefined();
    publisherSubscriberService.unsubscribe('toast_show');
    expect(showToast).toHaveBeenCalledTimes(1);
    expect(userStore.getState().user).toMatchObject({ data: undefined, error: new Error(status) });
    expect([...secrets.keys()].filter((name) => name !== 'names-of-entries')).toEqual([]);
    expect(identity.clearCredentials.mock.invocationCallOrder.at(-1)).toBeGreaterThan(
      identity.saveCredentials.mock.invocationCallOrder[0],
    );
    expect(JSON.stringify(telemetry.recent())).not.toContain('new-access-token');
  });
});

describe('an expired session', () => {
  test('is renewed, and the request goes out once more as it was', async () => {
    await expect(saveAccount()).resolves.toEqual({ data: account });
    expect(answer.mock.calls.map(([request]) => [request.headers.Authorization, request.data])).toEqual([
      ['bearer old', '{"name":"Ána \\"A\\""}'],
      ['bearer new-access-token', '{"name":"Ána \\"A\\""}'],
    ]);
    expect(answer.mock.calls[1][0].headers['x-cv-kest-token']).toBe('new-access-token');
    expect(identity.getCredentials).toHaveBeenCalledWith('old');
  });

  test('isn’t told by a call that was made without its token', async () => {
    await signIn();
    answer.mockReturnValueOnce({ status: 401 }).mockReturnValueOnce({ status: 401 });
    await expect(saveAccount('')).rejects.toMatchObject({ status: 1000 });
    expect(identity.clearCredentials).not.toHaveBeenCalled();
    expect(userStore.getState().user.hasData()).toBe(true);
  });

  test('is over when the renewed request is refused too', async () => {
    await signIn();
    answer.mockReturnValueOnce({ status: 401 }).mockReturnValueOnce({ status: 401 });
    answer.mockClear();
    await expect(saveAccount()).rejects.toMatchObject({ status: 1000 });
    expect(answer).toHaveBeenCalledTimes(2);
    expect(identity.clearCredentials).toHaveBeenCalledTimes(1);
    expect(userStore.getState().user.data).toBeUndefined();
  });

  test('doesn’t end the next one when its last refusal comes late', async () => {
    await signIn();
    answer.mockReturnValueOnce({ status: 401 }).mockImplementationOnce(() => {
      void encryptedAuthenticationTokenProvider.set('token of the next session');
      return { status: 401 };
    });
    await expect(saveAccount()).rejects.toMatchObject({ status: 1000 });
    expect(identity.clearCredentials).not.toHaveBeenCalled();
  });

  test('sends nothing of the last traveller to the account of the next', async () => {
    await signIn();
    answer.mockClear();
    answer.mockImplementationOnce(() => {
      void signOut();
      return { status: 401 };
    });
    await expect(saveAccount()).rejects.toMatchObject({ status: 401 });
    expect(answer).toHaveBeenCalledTimes(1);
  });

  test.each([
    ['NO CREDENTIALS were found', 1, true],
    // Or a sign-out would take what was typed.
    ['NO CREDENTIALS were found', 0, false],
    ['Network timeout', 0, true],
  ])('a renewal that fails with "%s" signs out %d times', async (message, signOuts, isSignedIn) => {
    if (isSignedIn) {
      await signIn();
    }
    identity.getCredentials.mockRejectedValueOnce(new Error(message));
    await expect(saveAccount()).rejects.toMatchObject({ status: 1000 });
    expect(identity.clearCredentials).toHaveBeenCalledTimes(signOuts);
  });

  test('a wrong old password is no expired session', async () => {
    await expect(changePassword()).rejects.toMatchObject({ status: 401 });
    expect(identity.getCredentials).not.toHaveBeenCalled();
  });

  test('a site that refuses a file, with the new login too, doesn’t sign out', async () => {
    await signIn();
    answer.mockReturnValueOnce({ status: 401 }).mockReturnValueOnce({ status: 401 });
    answer.mockClear();
    const options = networkingClientOptionsBuilder.build(false, false, false, 'bearer old');
    const address = 'https://secure.vantoro.example/a.pdf';
    const voucher = networkingClientWithCache.getFromUrl(address, 'Voucher', options);
    await expect(voucher).rejects.toMatchObject({ status: 1000 });
    expect(answer).toHaveBeenCalledTimes(2);
    expect(identity.clearCredentials).not.toHaveBeenCalled();
  });

  test('a foreign host that refuses a file gets no login', async () => {
    const options = networkingClientOptionsBuilder.build();
    const voucher = networkingClientWithCache.getFromUrl('https://foreign.example/a.pdf', 'Voucher', options);
    await expect(voucher).rejects.toMatchObject({ status: 401 });
    expect(answer).toHaveBeenCalledTimes(1);
  });
});

describe('signing out', () => {
  beforeEach(signIn);

  test('leaves nothing of the traveller but the distributed session', async () => {
    await encryptedStorageMPTokenProvider.set('token');
    bookingsStore.setState({ tripList: { data: [aTrip()], isLoading: false } });
    flightFunnelStore.setState({ cartId: 'cart-1', travellers: new Resource([new Traveller()]) });
    const before = eventsNamed('logout_success').length;
    const tellAnalytics = jest.spyOn(productAnalytics, 'setUserProperty');
    const signOutOfWebPages = jest.spyOn(webViewCookies, 'clearAll');
    await signOut();
    expect(signOutOfWebPages).toHaveBeenCalledTimes(1);
    expect(userStore.getState()).toMatchObject({ user: new Resource(), authToken: new Resource() });
    expect(flightFunnelStore.getState()).toMatchObject({ cartId: 'cart-1', travellers: new Resource() });
    expect(bookingsStore.getState()).toEqual(noBookings);
    expect([...secrets.keys()].filter((name) => name !== 'names-of-entries')).toEqual(['md_ogg_jlndo']);
    expect(eventsNamed('logout_success')).toHaveLength(before + 1);
    await new Promise(setImmediate);
    expect(tellAnalytics).toHaveBeenCalledWith('number_of_bookings', '0');
  });

  test('shows no companions that were asked for before it to the next traveller', async () => {
    const ofTheLast = [new TravelBuddy(1, new PersonalDetails(undefined, 'Bob'))];
    jest.spyOn(encryptedTravelBuddiesStorage, 'get').mockImplementationOnce(async () => {
      await signOut();
      await authenticate('Home');
      return ofTheLast;
    });
    await setTravelBuddies();
    expect(userStore.getState().user.hasData()).toBe(true);
    expect(userStore.getState().travelBuddies).toEqual([]);
  });

  test.each([
    ['has been on', StorageKeys.loggingDataKeys.startDate, 1],
    ['has been on for a while in an earlier version', 'logging-data-store', 1],
    ['was never on', undefined, 0],
  ])('empties the developers’ log where it %s', async (_when, trace, times) => {
    const clear = jest.fn(async () => true);
    diContainer.register(ServiceKeys.ClearLoggingData, () => clear);
    if (trace) {
      await AsyncStorage.setItem(trace, '1800000000');
    }
    await signOut();
    expect(clear).toHaveBeenCalledTimes(times);
  });

  test('holds in the browser’s other windows too', async () => {
    const tell = jest.spyOn(otherWindows, 'tell');
    const listen = jest.spyOn(otherWindows, 'listen');
    await signOut();
    await authenticate('Home');
    followSignOut();
    const [[message], [messageOfSignIn]] = tell.mock.calls;
    expect(messageOfSignIn).toBe(message);
    const [[hear]] = listen.mock.calls;
    hear('something else');
    expect(userStore.getState().user.hasData()).toBe(true);
    bookingsStore.setState({ tripList: { data: [aTrip()], isLoading: false } });
    const isSameSession = sessions.join();
    hear(message);
    expect(userStore.getState().user.hasData()).toBe(false);
    expect(bookingsStore.getState()).toEqual(noBookings);
    expect(isSameSession()).toBe(false);
  });

  test.each([
    ['brings a token', async () => ({ ...credentials, accessToken: 'late' })],
    ['fails', () => Promise.reject(new Error('No credentials'))],
  ])('leaves the next traveller alone when a renewal for the last one %s', async (_how, outcome) => {
    let endRenewal = () => {};
    const renewal = new Promise<void>((resolve) => {
      endRenewal = resolve;
    });
    identity.getCredentials.mockImplementationOnce(() => renewal.then(outcome));
    const caller = getValidCredentials();
    await signOut();
    await authenticate('Home');
    identity.clearCredentials.mockClear();
    endRenewal();
    await expect(caller).rejects.toThrow('expired');
    expect(userStore.getState().authToken.data).toBe('new-access-token');
    expect(identity.clearCredentials).not.toHaveBeenCalled();
  });

  test('is finished by the next start, unless the storage can’t be read', async () => {
    const clean = jest.spyOn(apiCachedKeyGroupManager, 'clean');
    await finishSignOut();
    await encryptedAuthenticationTokenProvider.remove();
    await finishSignOut();
    await encryptedUserStorage.remove();
    jest.spyOn(encryptedStorage, 'getItem').mockRejectedValueOnce(1).mockRejectedValueOnce(1);
    await finishSignOut();
    expect(clean).not.toHaveBeenCalled();
    await finishSignOut();
    expect(clean).toHaveBeenCalledTimes(1);
  });

  test('a session that stays stored is no success', async () => {
    jest.spyOn(encryptedAuthenticationTokenProvider, 'remove').mockResolvedValueOnce(false);
    const before = eventsNamed('logout_success').length;
    await signOut();
    expect(eventsNamed('logout_success')).toHaveLength(before);
    expect(eventsNamed('logout_error')).toHaveLength(1);
  });

  test('changes nothing when the provider keeps its credentials', async () => {
    const signOutOfWebPages = jest.spyOn(webViewCookies, 'clearAll');
    identity.clearCredentials.mockRejectedValueOnce(new Error('locked'));
    await signOut();
    expect(signOutOfWebPages).not.toHaveBeenCalled();
    expect(userStore.getState().user.data).toBeDefined();
    await expect(encryptedUserStorage.get()).resolves.toBeDefined();
  });
});

describe('the distributed session', () => {
  test.each([
    [{ 'pfm.pN': 'CORVANTA_PLUS', 'ppm.pN': ['OTHER'] }, 'CORVANTA_PLUS', 'OTHER'],
    [{ 'ppm.pN': ['OTHER', 'CORVANTA_PLUS'] }, 'PROSPECT', 'OTHER|CORVANTA_PLUS'],
    [{}, 'STD', ''],
  ])('a reply with the claims %j makes the traveller %s', async (claims, subscription, proposed) => {
    const token = aToken({ id: 's1', uuid: 'u1', ...claims });
    answer.mockReturnValueOnce({ headers: { 'x-cv-mpt': token } });
    await trelmoDistributedSessionService.refreshSession();
    await expect(encryptedStorageMPTokenProvider.get()).resolves.toBe(token);
    expect(userStore.getState().userSubscription).toBe(subscription);
    productAnalytics.logEvent('next');
    expect(eventsNamed('next').at(-1)).toMatchObject({
      user_uid: 'u1',
      user_proposed_program_id: proposed,
    });
  });

  test('takes no token from a foreign host', async () => {
    answer.mockReturnValueOnce({ headers: { 'x-cv-mpt': aToken({}) } });
    const options = networkingClientOptionsBuilder.build();
    await networkingClientWithCache.getFromUrl('https://foreign.example/a.pdf', 'Voucher', options);
    await expect(encryptedStorageMPTokenProvider.get()).resolves.toBeUndefined();
  });

  test.each([
    ['1', undefined],
    ['2', 'token'],
    ['{broken', undefined],
    [undefined, 'token'],
  ])('a token of session version %s: afterwards %s', async (version, token) => {
    if (version) {
      await AsyncStorage.setItem('md_ogg_jlndo_version', version);
    }
    await encryptedStorageMPTokenProvider.set('token');
    await trelmoDistributedSessionService.verifyVersion();
    await expect(encryptedStorageMPTokenProvider.get()).resolves.toBe(token);
  });

  test('only a successful handshake is remembered', async () => {
    answer.mockReturnValueOnce({ status: 500 });
    await trelmoDistributedSessionService.refreshSession();
    await expect(AsyncStorage.getItem('md_ogg_jlndo_version')).resolves.toBeNull();
    answer.mockReturnValueOnce({});
    await trelmoDistributedSessionService.refreshSession();
    await expect(AsyncStorage.getItem('md_ogg_jlndo_version')).resolves.toBe('2');
    const { url, headers } = answer.mock.lastCall?.[0] ?? {};
    expect(url).toMatch(/\/trelmo\/handshake$/);
    expect(headers?.['mobile-key']).toBe(qortivApiKeyProvider.get());
  });

  test('whoever needs its token asks for one, together with all others, and again after a failure', async () => {
    const claims = { uuid: 'u1' };
    answer.mockReturnValueOnce({ status: 503 });
    const [cart, search] = await Promise.allSettled([jwtTokenUUIDProvider.get(), getSearchUserId()]);
    expect([cart.status, search.status]).toEqual(['rejected', 'rejected']);
    expect(answer).toHaveBeenCalledTimes(1);
    answer.mockReturnValueOnce({ headers: { 'x-cv-mpt': aToken(claims) } });
    await expect(Promise.all([jwtTokenUUIDProvider.get(), getSearchUserId()])).resolves.toEqual(['u1', 'u1']);
    await jwtTokenUUIDProvider.get();
    expect(answer).toHaveBeenCalledTimes(2);
  });
});
