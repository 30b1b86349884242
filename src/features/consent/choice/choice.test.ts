import '../../../core/config/registration';
import '../../../core/services/registration';
import '../../../core/user/registration';
import '../../account/registration';
import '../../hotels/registration';
import '../registration';
import { aConsentChoice } from '../../../core/services/consent/consentBuilders';
import { ConsentTouchpoint, ConsentType } from '../../../core/services/consent/consentVocabulary';
import { PermissionAuthorizationStatus } from '../../../core/services/permissions/permissionAuthorizationStatus';
import { consentStore } from '../../../core/stores/consentStore';
import { installAttribution } from '../../../platform/installAttribution';
import { getAdaptedGivenConsent } from './getAdaptedGivenConsent';
import { _handleAppTrackingTransparency } from './handleAppTrackingTransparency';
import { makeConsentDetails } from './makeConsentDetails';
import { _updateAttributionState } from './updateAttributionState';
import { _updateConsents } from './updateConsents';
import { _updateConsentsTracking } from './updateConsentsTracking';
import { updateSpecificConsent } from './updateSpecificConsent';

const { Technical, NonEU, Measurement, Personalization } = ConsentType;
const step = (steps: string[], name: string) => async () => void steps.push(name);

beforeEach(() => consentStore.setState({ consentDetails: undefined, inSync: false }));

test('a choice tells where and when it was made, and by whom only of the signed in', async () => {
  const { consents } = aConsentChoice([Technical]);
  expect(await makeConsentDetails(consents, ConsentTouchpoint.Management)).toEqual({
    email: undefined,
    udid: undefined,
    language: 'en',
    country: 'ZZ',
    brand: 'vantoro',
    bp: expect.stringMatching(/./),
    touchpoint: 'management',
    consents,
    creation: expect.closeTo(Date.now() / 1000, -1),
  });
});

test('accepting all leaves nothing out, and any other choice keeps what was set', () => {
  const { consents } = aConsentChoice([Technical, Measurement]);
  expect(getAdaptedGivenConsent(consents, 'all')).toEqual(
    aConsentChoice(Object.values(ConsentType)).consents,
  );
  expect(getAdaptedGivenConsent(consents, 'necessaryOnly')).toEqual(consents);
});

describe('changing one category', () => {
  test('keeps the rest, and never touches the record that was stored', async () => {
    const before = aConsentChoice([Technical]);
    consentStore.setState({ consentDetails: before, inSync: true });
    await updateSpecificConsent(Personalization, true);
    expect(consentStore.getState()).toMatchObject({
      consentDetails: aConsentChoice([Technical, Personalization]),
      inSync: false,
    });
    expect(before).toEqual(aConsentChoice([Technical]));
  });

  test('loses no refusal that is stored at the same time', async () => {
    consentStore.setState({ consentDetails: aConsentChoice([Technical, Measurement]) });
    const changing = updateSpecificConsent(Personalization, true);
    const { consentDetails } = consentStore.getState();
    expect(consentDetails).toEqual(aConsentChoice([Technical, Measurement, Personalization]));
    consentStore.setState({ consentDetails: aConsentChoice([Technical]) });
    await changing;
    expect(consentStore.getState().consentDetails).toEqual(aConsentChoice([Technical]));
  });

  test('adds no category to a choice that lacks it', async () => {
    const stored = { ...aConsentChoice([]), consents: [] };
    consentStore.setState({ consentDetails: stored, inSync: true });
    await updateSpecificConsent(Personalization, true);
    expect(consentStore.getState()).toMatchObject({ consentDetails: stored, inSync: true });
  });
});

test.each([
  [[Measurement], true, false, []],
  [[Measurement], false, true, ['stop']],
  [[], true, true, ['start']],
  [[], true, false, ['launch true']],
  [[], false, false, ['launch false']],
])(
  'measurement stored as %j, now %s, service running %s: %j',
  async (stored, accepted, hasInitialized, expected) => {
    consentStore.setState({ consentDetails: aConsentChoice(stored) });
    const steps: string[] = [];
    await _updateAttributionState(
      async (shouldStart) => void steps.push(`launch ${shouldStart}`),
      step(steps, 'start'),
      step(steps, 'stop'),
      accepted,
      undefined,
      { getState: () => ({ hasInitialized }) },
    );
    expect(steps).toEqual(expected);
  },
);

test.each([
  [
    [Measurement, NonEU],
    ['tell', 'ask'],
  ],
  [[Measurement], ['ask']],
  [[NonEU], ['forget']],
])('with %j accepted, analytics: %j', async (accepted, expected) => {
  const steps: string[] = [];
  const { consents } = aConsentChoice(accepted);
  await _updateConsentsTracking(step(steps, 'forget'), step(steps, 'tell'), step(steps, 'ask'), consents);
  expect(steps).toEqual(expected);
});

test('the tracking question comes once', async () => {
  const asked: string[] = [];
  for (const status of ['notDetermined', 'granted', 'denied', 'unavailable', 'limited'] as const) {
    await _handleAppTrackingTransparency({
      getAuthorizationStatus: async () => PermissionAuthorizationStatus[status],
      requestAuthorization: async () => {
        asked.push(status);
        return undefined;
      },
    });
  }
  expect(asked).toEqual(['notDetermined']);
});

describe('saving the settings', () => {
  const save = async (makeDetails: typeof makeConsentDetails) => {
    const steps: string[] = [];
    jest
      .spyOn(installAttribution, 'setConsentData')
      .mockImplementation((consent) => steps.push(`ads ${consent.hasConsentForAdsPersonalization}`));
    const answer = await _updateConsents(
      async (isAccepted) => void steps.push(`attribution ${isAccepted}`),
      getAdaptedGivenConsent,
      () => 'technical',
      makeDetails,
      step(steps, 'tracking'),
      step(steps, 'store'),
      { managementElementClicked: (action, label) => steps.push(`log ${action} ${label}`) },
      aConsentChoice([Technical, Measurement]).consents,
      'account',
    );
    return { answer, steps };
  };

  test('changes attribution first, which compares with the choice so far but must know the new one', async () => {
    expect(await save(async () => aConsentChoice([Technical]))).toEqual({
      answer: true,
      steps: ['ads false', 'attribution true', 'store', 'tracking', 'log technical account'],
    });
  });

  test('does nothing when the choice can’t be put together, and says so', async () => {
    expect(await save(async () => undefined)).toEqual({ answer: false, steps: [] });
  });
});
