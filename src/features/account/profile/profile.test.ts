import '../../../app/registrationRoot';
import { Resource } from '../../../core/resource';
import { BetaFeatureKey, BetaFeatures } from '../../../core/services/betaFeatures/betaFeature';
import { betaFeaturesStore } from '../../../core/services/betaFeatures/betaFeaturesStore';
import { userStore } from '../../../core/stores/userStore';
import { ContactInfo } from '../../../core/user/contactInfo';
import { PersonalDetails } from '../../../core/user/personalDetails';
import { AccountIdentifiers, SignInPlatform, User } from '../../../core/user/user';
import { UserSubscription } from '../../../core/user/userSubscription';
import { getPreferencesSectionCommonArrowItemsWithIcon } from './getPreferencesSectionCommonArrowItemsWithIcon';
import { isChangeLanguageAndCountrySupported } from './languageSupport';
import { ProfilePresenter } from './profilePresenter';

const aUser = (email: string, platform: SignInPlatform = SignInPlatform.email) => {
  const contactInfo = Object.assign(Object.create(ContactInfo.prototype), { email });
  return new User(new AccountIdentifiers(), platform, new PersonalDetails(), contactInfo);
};

const rowsOf = (user?: User) =>
  getPreferencesSectionCommonArrowItemsWithIcon({
    user,
    userSubscription: UserSubscription.standard,
    showPersonalInfoUpdateSuccess: () => undefined,
    onDeleteAccountSuccess: () => undefined,
  }).map(({ title }) => title);

test('the preferences depend on who is signed in', () => {
  expect(rowsOf()).toEqual(['Personal details', 'Language & country']);
  expect(rowsOf(aUser('ana@mail.example'))).toEqual([
    'Email & password',
    'Personal details',
    'Language & country',
  ]);
  expect(rowsOf(aUser('ana@corvanta.example', SignInPlatform.google))).toEqual([
    'Email',
    'Personal details',
    'Language & country',
    'Beta features',
  ]);
});

test('who tests against the other back ends gets at the beta features without an account', () => {
  const betaFeatures = BetaFeatures.map((feature) => ({
    ...feature,
    enabled: feature.key === BetaFeatureKey.QaEnv,
  }));
  betaFeaturesStore.setState({ betaFeatures });
  expect(rowsOf()).toContain('Beta features');
  betaFeaturesStore.setState({ betaFeatures: BetaFeatures });
});

test.each([
  ['12', false],
  ['13', true],
])('on Android %s the language can be changed for the app alone: %s', (version, expected) => {
  const android = { isiOS: () => false, isAndroid: () => true, getDeviceOSMajorVersion: () => version };
  expect(isChangeLanguageAndCountrySupported(android)).toBe(expected);
  expect(isChangeLanguageAndCountrySupported(android, () => false)).toBe(false);
});

describe('when the profile opens', () => {
  const fresh = aUser('new@mail.example');
  const open = (isStored = true, beforeReply: () => void = () => undefined) =>
    new ProfilePresenter(
      { showUserSubscription: () => undefined },
      { set: async () => isStored },
      {
        getUserInformation: async () => {
          beforeReply();
          return {};
        },
      },
      { adapt: () => fresh },
      userStore,
    ).onStart();
  const old = aUser('old@mail.example');
  beforeEach(() => userStore.setState({ user: new Resource(old) }));
  const shownUser = () => userStore.getState().user.data;

  test('the traveller’s details are brought up to date', async () => {
    await open();
    expect(shownUser()).toBe(fresh);
  });

  test('details that can’t be stored aren’t shown either', async () => {
    await open(false);
    expect(shownUser()).toBe(old);
  });

  test.each([
    ['who has signed out', undefined],
    ['whom another traveller has followed', aUser('next@mail.example')],
  ])('a late reply doesn’t bring back %s', async (_case, next) => {
    await open(true, () => userStore.setState({ user: new Resource(next) }));
    expect(shownUser()).toBe(next);
  });
});
