import { TranslationTables } from '../languageKeysManager';
import type { Language } from '../languages';
import { readLanguage, type TextTable } from '../tables';
import { StringsNotTranslated } from './stringsNotTranslated';

const translated = ['de', 'fr', 'it', 'es', 'pt'] as const;
const languages = ['en', ...translated] as const;

/** A language's own texts, without those that are English everywhere. */
function textsOf(language: Language): TextTable {
  const { legacyTranslations, brevanoTranslations } = readLanguage(language);
  const older = Object.entries(legacyTranslations).filter(([key]) => !(key in StringsNotTranslated));
  return { ...Object.fromEntries(older), ...brevanoTranslations };
}
const texts = Object.fromEntries(languages.map((language) => [language, textsOf(language)]));

describe('placeholders, links, bold marks, line feeds and blanks at the ends', () => {
  const MARKS = /\{\w+\}|%[@ds]|__\w+__|\*\*|\]\([^)]*\)|^\s+|\s+$|\n/g;
  const marksOf = (text: string) => (text.match(MARKS) ?? []).sort().join('');

  const withoutEnglishBlank = {
    'app.flight.filter.stops.direct.option.title': '',
    'app.flights.error.410.body': '',
  };
  /** Texts that differ from the English one on purpose, with the marks that they have instead. */
  const differing: Record<(typeof translated)[number], Record<string, string>> = {
    de: {
      ...withoutEnglishBlank,
      'app.account.emails.add_emails.description': '\n\n',
      'flights_app.alert.apprater_message': '',
      'flights_app.alert.request_http_error': '',
      'flights_app.passengers_list.infant': '\n',
      'mobile_app.booking_widget.search.hotel': '\n',
      'mobile_app.hdp.detail.facility.category.language_spoken': '\n',
      'mobile_app.hdp.detail.information_and_facilities.view': '\n',
      'mobile_app.trip_details.webcheckin.check_in_url.label.company': '\n{companyName}',
      'mobile_app.trip_details.webcheckin.instruction.content.lh': '********',
    },
    fr: {
      ...withoutEnglishBlank,
      'app.account.email.loading.error.description': '',
      'flights_app.airlines_info.detail.cancellation_outbound_no_show.permitted_with_penalty': '%s%s',
      'flights_app.airlines_info.detail.cancellation_return_no_show.permitted_with_penalty': '%s%s',
      'mobile_app.trip_details.webcheckin.instruction.content.fr': '\n\n****{companyName}',
    },
    it: {
      ...withoutEnglishBlank,
      'app.account.email.loading.error.description': '',
      'app.flights.error.500.cta': ' ',
      'flights_app.about.feedback_title': ' %@',
      'mobile_app.notifications.instructions.not_set': '\n\n\n',
    },
    es: {
      ...withoutEnglishBlank,
      'app.account.emails.add_emails.description': '\n\n',
      'flights_app.about.feedback_title': ' %@',
      'mobile_app.bookings.ancillaries.london_eye.informative.content': ' ',
      'mobile_app.bookings.ancillaries.parking.at': ' ',
      'mobile_app.hdp.detail.app_only_savings.message': ' {0}',
      'mobile_app.notifications.modal.deals.body': '\n****',
      'mobile_app.trip_details.webcheckin.instruction.content.fr': '****__companyName__',
    },
    pt: {
      ...withoutEnglishBlank,
      'app.account.emails.add_emails.description': '\n ',
      'app.flight.checkout.travellers.contact_info': ' ',
      'flights_app.alert.connection_problems': '',
      'mobile_app.notifications.modal.full_screen_deals.cookie_policy': ']({0})]({1})',
    },
  };

  test.each(translated)('are in %s as in English', (language) => {
    const found = Object.entries(texts[language])
      .filter(([key, text]) => key in texts.en && marksOf(text) !== marksOf(texts.en[key]))
      .map(([key, text]) => [key, marksOf(text)]);
    expect(Object.fromEntries(found)).toEqual(differing[language]);
  });
});

describe('no text is left in another language', () => {
  /** Words that one of the languages uses all the time and none of the others has. */
  const telltales = {
    en: /\b(the|your|you|with)\b/,
    de: /\b(und|Sie|nicht)\b/,
    fr: /\b(vous|votre|les|avec)\b/,
    it: /\b(della|gli|hai|sono)\b/,
    es: /\b(el|tus|hoteles)\b/,
    pt: /\b(uma|seu|sua|não)\b/,
  };

  test.each(languages)('%s has no sentence of the others', (language) => {
    const others = languages.filter((other) => other !== language).map((other) => telltales[other]);
    const foreign = Object.entries(texts[language]).filter(([, text]) => others.some((word) => word.test(text)));
    expect(foreign).toEqual([]);
  });

  const names = /^(Bed & Breakfast|Cor Vanta|London Eye|Tour de France|Vela Mask®)$/;

  test.each([
    [
      'de',
      ['Booking ID', 'First Class', 'Flash Sales', 'Hotels in {0}', 'Other product', 'Priority boarding'],
    ],
    ['fr', []],
    [
      'it',
      [
        'Boutique hotel',
        'Business hotel',
        'First Class',
        'Guest house',
        'Other product',
        'Premium Economy',
        'Priority boarding',
      ],
    ],
    ['es', ['Other product']],
    ['pt', ['Premium Economy']],
  ])('%s shares with English, names aside, only %j', (language, expected) => {
    const shared = Object.entries(texts[language])
      .filter(([key, text]) => text === texts.en[key] && /\p{L} (& )?\p{L}/u.test(text) && !names.test(text))
      .map(([, text]) => text);
    expect([...new Set(shared)].sort()).toEqual(expected);
  });
});

// The text names a button or a link as the traveller sees it on the screen.
test.each([
  ['app.flight.checkout.fares.service.terms_full', 'app.flight.checkout.fares.service.terms_link'],
  ['mobile_app.account.language.body', 'mobile_app.account.language.cta'],
  ['mobile_app.bookings.create_account.instructions.2', 'mobile_app.bookings.create_account.continue'],
  ['mobile_app.consent.onboarding.description', 'mobile_app.consent.onboarding.manage_settings'],
  ['mobile_app.consent.onboarding.description', 'mobile_app.consent.general.deny_all'],
  ['mobile_app.consent.onboarding.description', 'mobile_app.consent.general.accept_all'],
  ['mobile_app.hdp.detail.multiple_deals.banner.description', 'mobile_app.hdp.detail.choose_room'],
  ['mobile_app.notifications.instructions.not_set', 'mobile_app.notifications.turn_on'],
  ['mobile_app.notifications.modal.full_screen_deals.cookie_policy', 'mobile_app.notifications.modal.cta.enable'],
])('%s holds %s once in every language', (text, label) => {
  const wrong = languages.filter((language) => texts[language][text].split(texts[language][label]).length !== 2);
  expect(wrong).toEqual([]);
});

test.each([
  ['en', 'flights_app.trip_search.stop', 'stop'],
  ['de', 'flights_app.trip_search.infant', 'Baby'],
  ['fr', 'flights_app.multi_home.signin_page.login_now', 'Connectez-vous et économisez!'],
  ['en', 'mobile_app.general.products.sejour', '.'],
  ['de', 'mobile_app.general.products.sejour', 'Séjour'],
  ['en-GB', 'mobile_app.beta.show_bp_info.title', 'Show business profile'],
  ['it', 'mobile_app.beta.show_bp_info.title', 'Business Profile infos'],
  ['de', 'mobile_app.booking_status.confirmed', 'BESTÄTIGT'],
  ['fr', 'mobile_app.hdp.atol.title', 'ATOL protected'],
] as const)('in %s the last text for %s wins: %s', (language, key, text) => {
  expect(TranslationTables[language]?.[key]).toBe(text);
});
