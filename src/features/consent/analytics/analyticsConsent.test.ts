import '../../../core/config/registration';
import '../../../core/services/registration';
import '../registration';
import { FirebaseDefaultRemoteConfig } from '../../../core/config/firebaseDefaultRemoteConfig';
import { AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import { aConsentChoice } from '../../../core/services/consent/consentBuilders';
import { ConsentType } from '../../../core/services/consent/consentVocabulary';
import { PermissionAuthorizationStatus } from '../../../core/services/permissions/permissionAuthorizationStatus';
import { attributionStore } from '../../../core/stores/attributionStore';
import { consentStore } from '../../../core/stores/consentStore';
import { remoteConfiguration } from '../../../platform/remoteConfiguration';
import { telemetry } from '../../../platform/telemetry';
import { getConsentModeValues } from './getConsentModeValues';
import { _getGivenConsentsForUserProperties } from './getGivenConsentsForUserProperties';
import { paramPurger } from './paramPurger';

const { Technical, NonEU, Measurement, Personalization } = ConsentType;

async function parametersOfEvent() {
  await AnalyticsTrackerApi.getInstance().log('search', { user_id: 'u1', mmp_user: 'mine', price: 'low' });
  return telemetry.recent().at(-1)?.parameters;
}

beforeAll(async () => {
  await remoteConfiguration.setDefaults(FirebaseDefaultRemoteConfig);
  attributionStore.setState({
    user: 'install-1',
    campaign: 'summer',
    gclidInfo: { gclid: 'g1', storedSince: 1 },
  });
});

const purged = { user_id: '', mmp_user: '', booking_id: '', price: 'low' };
const attribution = {
  mmp_user: 'install-1',
  mmp_channel: '',
  mmp_media_source: '',
  mmp_campaign: 'summer',
  mmp_click_id: 'g1',
};

test.each([
  ['nothing yet', undefined, purged],
  ['the necessary', [Technical], purged],
  ['measurement', [Measurement], { ...purged, ...attribution }],
  ['transfer', [NonEU], purged],
  ['both', [Measurement, NonEU], { user_id: 'u1', price: 'low', ...attribution }],
])('an event after choosing %s', async (_name, accepted, expected) => {
  consentStore.setState({ consentDetails: accepted && aConsentChoice(accepted) });
  const parameters = await parametersOfEvent();
  expect(parameters).toMatchObject(expected);
  expect(Object.hasOwn(Object(parameters), 'booking_id')).toBe(Object.hasOwn(expected, 'booking_id'));
  expect(Object.hasOwn(Object(parameters), 'mmp_campaign')).toBe(Object.hasOwn(expected, 'mmp_campaign'));
});

test('what was told of the advertisement is taken back with the consent to measure', async () => {
  consentStore.setState({ consentDetails: aConsentChoice([Measurement]) });
  await AnalyticsTrackerApi.getInstance().setTags({ isBeta: 'false' });
  await parametersOfEvent();
  expect(telemetry.recent().at(-1)?.userProperties).toMatchObject({ isBeta: 'false', ...attribution });
  consentStore.setState({ consentDetails: aConsentChoice([Technical]) });
  await parametersOfEvent();
  const properties = Object(telemetry.recent().at(-1)?.userProperties);
  expect(properties.isBeta).toBe('false');
  expect(Object.keys(attribution).filter((name) => properties[name])).toEqual([]);
});

test('a screen view tells of the latest advertisement', async () => {
  consentStore.setState({ consentDetails: aConsentChoice([Measurement]) });
  const analytics = AnalyticsTrackerApi.getInstance();
  await analytics.setDefaultEventParameters({ lang: 'en' });
  attributionStore.setState({ campaign: 'winter' });
  await analytics.logScreenView('Home', 'Home');
  expect(telemetry.recent().at(-1)?.parameters).toMatchObject({ lang: 'en', mmp_campaign: 'winter' });
});

test('without a readable list nothing is purged', () => {
  const parameters = { user_id: 'u1' };
  const failing = { getConfigurationAsJson: () => JSON.parse('[') };
  expect(paramPurger(parameters, failing)).toBe(parameters);
  expect(paramPurger(parameters, { getConfigurationAsJson: () => 5 })).toBe(parameters);
});

test.each([
  [[], false, false],
  [[Technical], true, false],
  [[Technical, Personalization], true, false],
  [[Technical, NonEU, Personalization], true, true],
])('consent mode with %j', (accepted, storage, advertising) => {
  expect(getConsentModeValues(aConsentChoice(accepted).consents)).toEqual({
    analytics_storage: storage,
    ad_storage: advertising,
    ad_user_data: advertising,
    ad_personalization: advertising,
  });
});

test.each([
  [Object.values(ConsentType), 'granted', '0,1,2,3,4'],
  [[Technical], 'granted', '0,1'],
  [[Technical], 'denied', '0'],
] as const)('%j and tracking %s are told as %s', async (accepted, status, codes) => {
  const handler = { getAuthorizationStatus: async () => PermissionAuthorizationStatus[status] };
  await expect(_getGivenConsentsForUserProperties(handler, aConsentChoice(accepted).consents)).resolves.toBe(
    codes,
  );
});
