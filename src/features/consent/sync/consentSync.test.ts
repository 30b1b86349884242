import '../../../core/config/registration';
import '../../../core/networking/registration';
import '../../../core/services/betaFeatures/registration';
import '../../../core/services/registration';
import '../registration';
import { FirebaseDefaultRemoteConfig } from '../../../core/config/firebaseDefaultRemoteConfig';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { aConsentChoice } from '../../../core/services/consent/consentBuilders';
import { ConsentType } from '../../../core/services/consent/consentVocabulary';
import { localNetworkUtility } from '../../../core/services/device/localNetworkUtility';
import { consentStore } from '../../../core/stores/consentStore';
import { httpClient } from '../../../platform/httpClient';
import { installAttribution } from '../../../platform/installAttribution';
import { productAnalytics } from '../../../platform/productAnalytics';
import { remoteConfiguration } from '../../../platform/remoteConfiguration';
import { storeConsent } from '../choice/storeConsent';
import { subscribeForConsentSync } from './subscribeForConsentSync';
import { updateConsentsBasedOnLanguage } from './updateConsentsBasedOnLanguage';

const all = Object.values(ConsentType);
const setConsent = jest.spyOn(productAnalytics, 'setConsent');
const setConsentData = jest.spyOn(installAttribution, 'setConsentData');
const hasConnection = jest.spyOn(localNetworkUtility, 'hasNetworkConnection');
let goOnline: () => void;
jest.spyOn(localNetworkUtility, 'subscribe').mockImplementation(({ onOnline }) => {
  goOnline = onOnline;
  return () => undefined;
});

/** The consent hub: answers when the test lets it. */
const hub = {
  received: [] as { language: string; actionPoints: { subConsents: object }[] }[],
  answers: [] as ((isTaken: boolean) => void)[],
  async answer(isTaken = true) {
    this.answers.shift()?.(isTaken);
    await settle();
  },
};
const settle = async () => {
  for (let turn = 0; turn < 5; turn += 1) {
    await new Promise(setImmediate);
  }
};
const lastSubConsents = () => hub.received.at(-1)?.actionPoints[0].subConsents;

let end: () => void;
let isHubOn = true;

beforeAll(async () => {
  await remoteConfiguration.setDefaults(FirebaseDefaultRemoteConfig);
  diContainer.register(ServiceKeys.IsFeatureFlagEnabled, () => () => isHubOn);
  httpClient.defaults.adapter = (config) =>
    new Promise((resolve, reject) => {
      hub.received.push(JSON.parse(config.data));
      hub.answers.push((isTaken) =>
        isTaken
          ? resolve({ status: 201, statusText: '', data: {}, headers: {}, config })
          : reject(new Error('refused')),
      );
    });
});

beforeEach(() => {
  jest.clearAllMocks();
  isHubOn = true;
  hasConnection.mockReturnValue(true);
  hub.received = [];
  hub.answers = [];
  consentStore.setState({ consentDetails: undefined, inSync: false });
  end = subscribeForConsentSync();
});
afterEach(() => end());

test('a stored choice reaches every service, and the hub in its own words', async () => {
  await storeConsent(aConsentChoice([ConsentType.Technical, ConsentType.Personalization]));
  await settle();
  expect(setConsent).toHaveBeenLastCalledWith(
    expect.objectContaining({ analytics_storage: true, ad_storage: false }),
  );
  expect(setConsentData).toHaveBeenLastCalledWith(
    expect.objectContaining({ hasConsentForDataUsage: true, hasConsentForAdsPersonalization: true }),
  );
  expect(hub.received).toEqual([
    {
      specialNeedsRequired: false,
      language: 'en',
      touchPoint: 'app-consent-screen',
      brand: 'vantoro',
      country: 'GB',
      clientId: 'device-1',
      actionPoints: [
        {
          timestamp: '2025-03-09T14:07:05.000Z',
          action: 'app-notification',
          status: 'GRANTED',
          subConsents: {
            TECHNICAL: 'GRANTED',
            DATA_TRANSFER: 'DENIED',
            MEASUREMENT: 'DENIED',
            PERSONALISATION: 'GRANTED',
          },
        },
      ],
      externalId: '',
    },
  ]);
  await hub.answer();
  expect(consentStore.getState().inSync).toBe(true);
});

test('a choice stored during a send holds at once, and goes out after it', async () => {
  await storeConsent(aConsentChoice(all));
  await settle();
  await storeConsent(aConsentChoice([]));
  await settle();
  expect(setConsent).toHaveBeenLastCalledWith(expect.objectContaining({ ad_storage: false }));
  expect(setConsentData).toHaveBeenLastCalledWith(
    expect.objectContaining({ hasConsentForAdsPersonalization: false }),
  );
  expect(hub.received).toHaveLength(1);
  await hub.answer();
  expect(consentStore.getState().inSync).toBe(false);
  expect(lastSubConsents()).toMatchObject({ MEASUREMENT: 'DENIED' });
  await hub.answer();
  expect(hub.received).toHaveLength(2);
  expect(consentStore.getState().inSync).toBe(true);
});

test('what failed, or had no connection, goes out when the connection comes back', async () => {
  hasConnection.mockReturnValue(false);
  await storeConsent(aConsentChoice(all));
  await settle();
  expect(setConsentData).not.toHaveBeenCalled();
  hasConnection.mockReturnValue(true);
  goOnline();
  await settle();
  await hub.answer(false);
  expect(consentStore.getState().inSync).toBe(false);
  goOnline();
  await settle();
  await hub.answer();
  expect(consentStore.getState().inSync).toBe(true);
  expect(hub.received).toHaveLength(2);
});

test('without the hub the other services still follow', async () => {
  isHubOn = false;
  await storeConsent(aConsentChoice(all));
  await settle();
  expect(setConsentData).toHaveBeenCalledTimes(1);
  expect(hub.received).toEqual([]);
  expect(consentStore.getState().inSync).toBe(false);
});

test('a new language is sent with the same choice, and an unchanged one not again', async () => {
  consentStore.setState({ consentDetails: aConsentChoice(all, { language: 'de' }), inSync: true });
  await updateConsentsBasedOnLanguage();
  await settle();
  await hub.answer();
  await updateConsentsBasedOnLanguage();
  await settle();
  expect(hub.received).toEqual([expect.objectContaining({ language: 'en' })]);
  expect(consentStore.getState()).toMatchObject({ consentDetails: aConsentChoice(all), inSync: true });
});
