import '../consent/registration';
import { errorTracking } from '../../../platform/errorTracking';
import { telemetry } from '../../../platform/telemetry';
import { diContainer } from '../../di/container';
import { ServiceKeys } from '../../di/serviceKeys';
import { consentStore } from '../../stores/consentStore';
import type { GivenConsent } from '../consent/consentVocabulary';
import { _hasSpecificConsentsInStore } from '../consent/hasSpecificConsentsInStore';
import { AnalyticsDefaultParametersSetter } from './analyticsDefaultParametersSetter';
import { AnalyticsTrackerApi } from './analyticsTrackerApi';

const sendNewLoggingEvent = jest.fn();
const analytics = AnalyticsTrackerApi.createInstance([]);
const lastEvent = () => telemetry.recent().at(-1);

function consentTo(consents: GivenConsent[]) {
  const details = {
    language: 'en',
    country: 'us',
    brand: 'b',
    bp: 'b',
    touchpoint: 'app-consent-screen',
  } as const;
  consentStore.setState({ consentDetails: { ...details, consents, creation: 1 } });
}

beforeEach(() => {
  sendNewLoggingEvent.mockReset();
  diContainer.register(ServiceKeys.SendNewLoggingEvent, () => sendNewLoggingEvent);
});

test('an event reaches product analytics as texts, after the modifiers, and the developer log as it was', async () => {
  analytics.setModifiers([
    (parameters) => ({ ...parameters, user_id: '' }),
    (parameters) => ({ ...parameters, seen: parameters.user_id === '' }),
  ]);
  const parameters = { count: 3, user_id: 'u-1', run: () => 1 };
  await analytics.log('search', parameters);
  expect(lastEvent()).toMatchObject({
    type: 'analytics',
    name: 'search',
    parameters: { count: '3', user_id: '', seen: 'true' },
  });
  expect(sendNewLoggingEvent).toHaveBeenCalledWith('Log Event', 'Analytics', 'Info', {
    event: 'search',
    parameters,
  });

  analytics.setModifiers([]);
  await analytics.log('tab_bar_click');
  expect(lastEvent()).toMatchObject({ name: 'tab_bar_click', parameters: {} });
});

test('default parameters go with every later event', async () => {
  const setter = new AnalyticsDefaultParametersSetter(
    analytics,
    { getLanguageAndCountry: () => ({ language: 'de', country: 'DE', region: 'de' }) },
    { getBrandForAnalytics: () => 'vantoro' },
  );
  await setter.set();
  await analytics.setDefaultEventParameters({ signed_in: null });
  await analytics.log('start', { region: 'own' });
  expect(lastEvent()?.parameters).toEqual({
    lang: 'de',
    country: 'de',
    region: 'own',
    page_brand: 'vantoro',
    app_name: 'vantoro',
    signed_in: 'null',
  });
});

test('trackers learn who the traveller is only with consent', async () => {
  consentTo([{ consentType: 'non-eu', accepted: false }]);
  await analytics.setUserId('account-1');
  await analytics.log('start');
  expect(lastEvent()).toMatchObject({ userId: null });
  expect(sendNewLoggingEvent).toHaveBeenCalledWith('User Id', 'UserProperty', 'Info', {
    id: 'account-1',
    userId: null,
  });

  consentTo([{ consentType: 'non-eu', accepted: true }]);
  await analytics.setUserId('account-1');
  await analytics.log('start');
  expect(lastEvent()).toMatchObject({ userId: 'account-1' });
  expect(_hasSpecificConsentsInStore(() => undefined, [])).toBe(false);
});

test('what trackers keep follows the consents', async () => {
  const withoutCampaign = ({ campaign: _, ...parameters }: Record<string, unknown>) => parameters;
  const logged = async () => {
    await analytics.log('start');
    const event = lastEvent();
    return {
      campaign: new Map(Object.entries(event?.parameters ?? {})).get('campaign'),
      userId: event?.userId,
    };
  };
  consentTo([{ consentType: 'non-eu', accepted: true }]);
  await analytics.setUserId('account-1');
  await analytics.setDefaultEventParameters({ campaign: 'spring' });
  expect(await logged()).toEqual({ campaign: 'spring', userId: 'account-1' });

  consentTo([{ consentType: 'non-eu', accepted: false }]);
  analytics.setModifiers([withoutCampaign]);
  expect(await logged()).toEqual({ campaign: undefined, userId: null });

  consentTo([{ consentType: 'non-eu', accepted: true }]);
  analytics.setModifiers([]);
  expect(await logged()).toEqual({ campaign: 'spring', userId: 'account-1' });
});

test('error reports tell tags, user and the screens before the error', async () => {
  await analytics.setTags({ isBeta: 'true' });
  await analytics.logScreenView('Trips', 'TripsClass');
  expect(lastEvent()).toMatchObject({
    name: 'screen_view',
    parameters: { screen_name: 'Trips', screen_class: 'TripsClass' },
    userProperties: { isBeta: 'true' },
  });
  errorTracking.captureException(new Error('late'));
  expect(lastEvent()).toMatchObject({
    type: 'error',
    tags: { isBeta: 'true' },
    breadcrumbs: [{ category: 'screenView', level: 'info', message: 'Trips', type: 'TripsClass' }],
    user: { id: 'account-1' },
  });
});
