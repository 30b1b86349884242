import '../../../app/registrationRoot';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { aConsentChoice } from '../../../core/services/consent/consentBuilders';
import { ConsentType } from '../../../core/services/consent/consentVocabulary';
import { consentStore } from '../../../core/stores/consentStore';
import { Auth0Service } from '../../../core/user/signIn/auth0Service';
import { navigationService } from '../../../navigation/navigationService';
import { installAttribution } from '../../../platform/installAttribution';
import { links } from '../../../platform/links';
import { startHome } from './startHome';

const navigate = jest.fn();
const setIncentiveShown = jest.fn();
const shouldShowIncentive = jest.fn(async () => true);
diContainer.register(ServiceKeys.NavigationService, () => ({ ...navigationService, navigate }));
diContainer.register(ServiceKeys.SetIncentiveToLogInScreenShown, () => setIncentiveShown);
diContainer.register(ServiceKeys.ShouldShowIncentiveToLogInScreen, () => shouldShowIncentive);

let deliver: (link: string) => void;
const endListening = jest.fn();

async function start(initialLink: string | null) {
  jest.spyOn(links, 'getInitialAddress').mockResolvedValue(initialLink);
  jest.spyOn(links, 'subscribe').mockImplementation((listener) => {
    deliver = listener;
    return endListening;
  });
  const end = startHome();
  await jest.advanceTimersByTimeAsync(499);
  const routesAtFirst = openedRoutes();
  await jest.advanceTimersByTimeAsync(1);
  return { end, routesAtFirst };
}
const openedRoutes = () => navigate.mock.calls.map(([route]) => route);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('without a link the traveller is soon asked to sign in', async () => {
  const { routesAtFirst } = await start(null);
  expect(routesAtFirst).toEqual([]);
  expect(openedRoutes()).toEqual(['AuthenticationArea']);
  expect(setIncentiveShown).toHaveBeenCalledTimes(1);
});

test('a signed-in traveller is not asked', async () => {
  shouldShowIncentive.mockResolvedValueOnce(false);
  await start(null);
  expect(openedRoutes()).toEqual([]);
});

test('a link leads to its screen instead, also one that comes later, until the home is left', async () => {
  const { end } = await start('cvtwidget://search');
  expect(shouldShowIncentive).not.toHaveBeenCalled();
  expect(openedRoutes()).toEqual(['SearchScreen']);
  deliver('cvtwidget://search');
  await jest.advanceTimersByTimeAsync(0);
  expect(openedRoutes()).toEqual(['SearchScreen', 'SearchScreen']);
  end();
  expect(endListening).toHaveBeenCalled();
});

test.each([
  ['signs in', async () => ({ accessToken: 'token' }), []],
  ['belongs to no sign-in', undefined, ['AuthenticationArea']],
])('a way back from the sign-in page that %s opens %j', async (_what, authorize, routes) => {
  const handleLogin = jest.fn(async () => true);
  diContainer.register(ServiceKeys.OnSuccessfulLogin, () => handleLogin);
  jest.spyOn(Auth0Service.prototype, 'resume').mockResolvedValue(authorize);
  await start('vantoro://signin');
  expect(openedRoutes()).toEqual(routes);
  expect(handleLogin).toHaveBeenCalledTimes(authorize ? 1 : 0);
});

test('the attribution service knows the stored consent before it is set up', async () => {
  const tellConsent = jest.spyOn(installAttribution, 'setConsentData');
  const launch = jest.spyOn(installAttribution, 'initSdk');
  consentStore.setState({ consentDetails: aConsentChoice([ConsentType.Personalization]), inSync: true });
  await start('https://go.vantoro.example/offer');
  expect(tellConsent).toHaveBeenCalledWith(
    expect.objectContaining({ hasConsentForAdsPersonalization: true }),
  );
  expect(tellConsent.mock.invocationCallOrder[0]).toBeLessThan(launch.mock.invocationCallOrder[0]);
});

test('a short link waits for the service that knows where it leads, which is launched once', async () => {
  const launch = jest.spyOn(installAttribution, 'initSdk');
  const resolveLink = jest.spyOn(installAttribution, 'performOnAppAttribution');
  await start('https://go.vantoro.example/offer');
  expect(launch).toHaveBeenCalledTimes(1);
  expect(resolveLink).toHaveBeenCalledTimes(1);
  expect(launch.mock.invocationCallOrder[0]).toBeLessThan(resolveLink.mock.invocationCallOrder[0]);
});
