import '../../app/registrationRoot';
import { FirebaseDefaultRemoteConfig } from '../../core/config/firebaseDefaultRemoteConfig';
import { firebaseRemoteConfiguration } from '../../core/config/firebaseRemoteConfiguration';
import { JSONConfigDeviceLanguageExtractor } from '../../core/config/jsonConfigDeviceLanguageExtractor';
import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { AnalyticsTrackerApi } from '../../core/services/analytics/analyticsTrackerApi';
import type { Language } from '../../localization/languages';
import { remoteConfiguration } from '../../platform/remoteConfiguration';
import { _chatUrlBuilder } from './chat/chatUrlBuilder';
import { chatAnalyticsHelper } from './chatAnalyticsHelper';
import { RemoteConfigSupportUrlsRetriever } from './remoteConfigSupportUrlsRetriever';
import { supportAnalyticsHelper } from './supportAnalyticsHelper';

beforeAll(() => remoteConfiguration.setDefaults(FirebaseDefaultRemoteConfig));

test('the addresses of help are those of the displayed language, or else of the first one', () => {
  const read = (language: Language, configuration = firebaseRemoteConfiguration) =>
    new RemoteConfigSupportUrlsRetriever(
      configuration,
      new JSONConfigDeviceLanguageExtractor({ getCurrentDisplayedLanguageKey: () => language }),
    ).get();
  const british = read('en-GB');
  expect(british.loginPrivacyPolicy).toBe(british.loginTermsAndConditions);
  expect(read('fr').loginPrivacyPolicy).toMatch(/#privacy$/);
  expect(read('es')).toEqual(read('en'));

  const empty = Object.assign(Object.create(firebaseRemoteConfiguration), {
    getConfigurationAsJson: () => ({}),
  });
  const { shareFeedback, generalTermsAndConditions, plusTermsAndConditions } = read('en', empty);
  expect([shareFeedback, generalTermsAndConditions]).toEqual([undefined, undefined]);
  expect(plusTermsAndConditions).toMatch(/^https:/);
});

test('events carry exactly what the reports know', () => {
  const log = jest.spyOn(AnalyticsTrackerApi.getInstance(), 'log').mockResolvedValue();
  diContainer.get(ServiceKeys.SupportAnalyticsHelper).logManageEmailsCta();
  supportAnalyticsHelper.logNeedHelpScreenEntryCta('Account');
  supportAnalyticsHelper.logFaqCta();
  const own = { event_label: 'own', booking_id: '7' };
  chatAnalyticsHelper.trackChat('Booking_Details', own);
  chatAnalyticsHelper.trackChatResponse('chat_open', 'success', 'Need_Help', own);
  expect(log.mock.calls).toEqual([
    [
      'booking_help',
      { app_screen_name: 'Cannot_Find_Booking', event_action: 'click', event_label: ' manage_mail' },
    ],
    ['support_need_help', { app_screen_name: 'Account', event_action: 'click' }],
    ['faq_cta_clicked', { app_screen_name: 'Need_Help' }],
    [
      'chat',
      { event_action: 'icon', event_label: 'click', app_screen_name: 'Booking_Details', booking_id: '7' },
    ],
    [
      'chat_response',
      { event_action: 'chat_open', event_label: 'own', app_screen_name: 'Need_Help', booking_id: '7' },
    ],
  ]);
});

test('the chat learns who asks about which bookings', () => {
  const parameters = { language: 'de', businessProfileId: 'DE1', termsUrl: 'https://site.example/terms' };
  const build = (isNew: boolean, more: object = {}) =>
    _chatUrlBuilder({ get: () => 'https://chat.example' }, () => isNew, { ...parameters, ...more });
  const address =
    'https://chat.example/s?lang=de&business_profile_id=DE1&chat_entry_point=nhp_app' +
    '&termsUrl=https%3A%2F%2Fsite.example%2Fterms&applicationMobile=true&full_page=true';
  expect(build(false, { email: '' })).toBe(address);

  const bookingIdsContacts = [
    { bookingId: '1', contactEmail: undefined },
    { bookingId: '2', contactEmail: 'a+b@c.example' },
  ];
  const { pathname, search } = new URL(
    build(true, { email: 'g&r@x.example', fullName: 'Giulia Rossi', bookingIdsContacts }),
  );
  expect(pathname).toBe('/vs');
  expect([...new URLSearchParams(search)].slice(6)).toEqual([
    ['email', 'g&r@x.example'],
    ['name', 'Giulia Rossi'],
    ['booking[0][email]', ''],
    ['booking[0][id]', '1'],
    ['booking[1][email]', 'a+b@c.example'],
    ['booking[1][id]', '2'],
  ]);
});
