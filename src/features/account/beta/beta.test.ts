import '../../../app/registrationRoot';
import { Resource } from '../../../core/resource';
import {
  type BetaFeature,
  BetaFeatureKey,
  BetaFeatures,
} from '../../../core/services/betaFeatures/betaFeature';
import { betaFeaturesStore } from '../../../core/services/betaFeatures/betaFeaturesStore';
import { getValueForBetaFeatureKey } from '../../../core/services/betaFeatures/getValueForBetaFeatureKey';
import { userStore } from '../../../core/stores/userStore';
import { trelmoDistributedSessionService } from '../../../core/user/session/trelmoDistributedSessionService';
import { encryptedUserStorage } from '../../../core/user/storage/encryptedUserStorage';
import { alert } from '../../../platform/alert';
import { CVEmarsysModule, customerMessaging } from '../../../platform/customerMessaging';
import { anAccountOwner } from '../accountBuilders';
import { adaptBetaFeatureList } from './betaFeatureSections';
import { changeBetaFeature, resetAllBetaFeatures } from './changeBetaFeature';

const warn = jest.spyOn(alert, 'show').mockReturnValue();
const removeSession = jest.spyOn(trelmoDistributedSessionService, 'removeSession');
const crm = [
  jest.spyOn(CVEmarsysModule, 'setApplicationCode'),
  jest.spyOn(customerMessaging, 'setContact'),
  jest.spyOn(customerMessaging, 'clearContact'),
];

beforeEach(async () => {
  jest.clearAllMocks();
  resetAllBetaFeatures();
  userStore.setState({ user: new Resource(anAccountOwner()) });
  await encryptedUserStorage.set(anAccountOwner());
});

const featureOf = (key: BetaFeatureKey) =>
  betaFeaturesStore.getState().betaFeatures.find((feature) => feature.key === key) as BetaFeature;
const change = (key: BetaFeatureKey, enabled = true) => changeBetaFeature(featureOf(key), enabled);
const crmCalls = () =>
  crm
    .flatMap(({ mock }) =>
      mock.calls.map((call, index) => ({ call, order: mock.invocationCallOrder[index] })),
    )
    .sort((one, other) => one.order - other.order)
    .map(({ call }) => call.length);

test('every switch stands in one section', () => {
  const sections = adaptBetaFeatureList(BetaFeatures).map(({ features }) => features.map(({ key }) => key));
  expect(sections.map(({ length }) => length)).toEqual([6, 8, 13]);
  expect(new Set(sections.flat())).toEqual(new Set(Object.values(BetaFeatureKey)));
});

test('the other back ends end the session and ask for a restart; a reset of all switches doesn’t', async () => {
  await change(BetaFeatureKey.QaEnv);
  expect(getValueForBetaFeatureKey(BetaFeatureKey.QaEnv)).toBe(true);
  expect([warn.mock.calls.length, removeSession.mock.calls.length]).toEqual([1, 1]);
  expect(await encryptedUserStorage.get()).toBeUndefined();
  resetAllBetaFeatures();
  expect(getValueForBetaFeatureKey(BetaFeatureKey.QaEnv)).toBe(false);
  expect([warn.mock.calls.length, removeSession.mock.calls.length]).toEqual([1, 1]);
});

test('test messages go to the known traveller, and the real ones begin anew', async () => {
  await change(BetaFeatureKey.DevPushNotificationChannel);
  // The code of the application, then the contact with its field.
  expect(crmCalls()).toEqual([1, 2]);
  expect(crm[1]).toHaveBeenCalledWith(3, 'giulia@mail.example');
  jest.clearAllMocks();
  // A contact that can't be forgotten doesn't keep the test messages on.
  crm[2].mockRejectedValueOnce(new Error('busy') as never);
  await change(BetaFeatureKey.DevPushNotificationChannel, false);
  expect(crmCalls()).toEqual([0, 1]);
  expect(warn).not.toHaveBeenCalled();
});
