import { FirebaseRemoteConfigKeys as Keys } from '../firebaseRemoteConfigKeys';
import { Hosts, type Market, WebSites, WebSitesQa } from '../hosts';

/** Gives the entry of each market from its site. */
function perMarket<T>(entryOf: (site: string, language: Market) => T, sites = WebSites): string {
  return JSON.stringify({
    en: entryOf(sites.en, 'en'),
    'en-GB': entryOf(sites['en-GB'], 'en-GB'),
    fr: entryOf(sites.fr, 'fr'),
    it: entryOf(sites.it, 'it'),
    de: entryOf(sites.de, 'de'),
  });
}

const surveyLanguage = { en: 1, 'en-GB': 1, fr: 6, it: 7, de: 4 };

const survey = (name: string) =>
  perMarket((_site, language) => ({
    url: `${Hosts.surveys}/${name}?Language=${surveyLanguage[language]}`,
  }));

const privacyPage = (site: string) => `${site}/privacy`;
const cookiePage = (site: string) => `${privacyPage(site)}?purpose=cookies&touchPoint=cookies`;
const rankingPage = (site: string) => `${site}/ranking-criteria`;
const assistancePage = (site: string) => `${site}/assistance`;

const assistanceProducts = {
  flight: 'flights',
  flightPlusHotel: 'flight_hotel',
  hotel: 'hotels',
  car: 'cars',
  cruises: 'cruises',
  londonEye: 'corvanta_com_london_eye',
  parking: 'parking',
};

function needHelpProducts(site: string, keys: readonly (keyof typeof assistanceProducts | 'all')[]) {
  return keys.map((key) => ({
    key,
    url: key === 'all' ? assistancePage(site) : `${assistancePage(site)}?product=${assistanceProducts[key]}`,
  }));
}

export const webPageDefaults = {
  [Keys.WebviewHDPBaseUrl]: perMarket((site) => `${site}/s/hdp`),
  [Keys.WebviewHDPBaseUrlQA]: perMarket((site) => `${site}/s/hdp`, WebSitesQa),
  [Keys.WebviewHDPUrlResultsPath]: '/search',
  [Keys.WebviewHDPUrlResultsPathQA]: '/search',
  [Keys.WebviewHDPUrl1SDPHotelsPath]: '/hotel-details/{hotelId}/hotel-only',
  [Keys.WebviewHDPUrl1SDPPackagePath]: '/hotel-details/{hotelId}/flight-hotel',
  [Keys.WebviewFlightBaseUrl]: perMarket((site) => `${site}/s/flights`),
  [Keys.WebviewFlightUrlSearchSharePath]: '/search/api/v1/search',
  [Keys.FrenchToUrl]: `${Hosts.frenchTourOperator}/serp`,
  [Keys.TrustYouReviewUrl]: `${Hosts.webSite}/s/hdp/hotel-details/{0}/hotel-reviews`,

  [Keys.NeedHelpBookingQueriesUrlGoogleForm]: JSON.stringify({
    en: { url: `${Hosts.surveys}/booking-queries` },
  }),
  [Keys.NeedHelpBookingQueriesUrlAssistance]: JSON.stringify({
    en: { url: assistancePage(WebSites.en) },
    fr: { url: assistancePage(WebSites.fr) },
    es: { url: assistancePage(Hosts.webSiteSpain) },
    it: { url: assistancePage(WebSites.it) },
    pt: { url: assistancePage(Hosts.webSitePortugal) },
    de: { url: assistancePage(WebSites.de) },
  }),
  [Keys.NeedHelpProducts]: JSON.stringify({
    en: needHelpProducts(WebSites.en, ['flight', 'flightPlusHotel', 'hotel', 'car', 'all', 'londonEye']),
    fr: needHelpProducts(WebSites.fr, [
      'flight',
      'flightPlusHotel',
      'hotel',
      'car',
      'all',
      'cruises',
      'londonEye',
    ]),
    de: needHelpProducts(WebSites.de, ['flight', 'flightPlusHotel', 'hotel', 'car', 'all', 'londonEye']),
    it: needHelpProducts(WebSites.it, [
      'flight',
      'flightPlusHotel',
      'hotel',
      'car',
      'all',
      'cruises',
      'londonEye',
      'parking',
    ]),
    pt: needHelpProducts(Hosts.webSitePortugal, ['all']),
    es: needHelpProducts(Hosts.webSiteSpain, ['all']),
  }),
  [Keys.TermsAndConditionsAndPrivacyPolicyUrlsConfiguration]: perMarket((site, language) => {
    const bookingTerms = `${site}/my-bookings/terms`;
    return {
      generalTermsAndConditions: `${site}/terms`,
      generalPrivacyPolicy: privacyPage(site),
      loginTermsAndConditions: bookingTerms,
      loginPrivacyPolicy: language === 'en-GB' ? bookingTerms : `${bookingTerms}#privacy`,
    };
  }),
  [Keys.ShareFeedbackUrl]: survey('feedback'),
  [Keys.NegativeFeedbackUrl]: survey('negative-feedback'),
  [Keys.PlusTermsAndConditionsUrl]: `${Hosts.webSite}/plus/terms`,
  [Keys.CallCenterPrivacyPolicyUrl]: privacyPage(Hosts.webSite),
  [Keys.CookiePolicyUrl]: JSON.stringify({
    en: cookiePage(WebSites.en),
    'en-GB': cookiePage(WebSites['en-GB']),
    fr: cookiePage(WebSites.fr),
    de: cookiePage(WebSites.de),
  }),
  [Keys.HDPRankingCriteriaUrl]: JSON.stringify({
    en: rankingPage(WebSites.en),
    'en-GB': rankingPage(WebSites['en-GB']),
    de: rankingPage(WebSites.de),
    it: rankingPage(WebSites.it),
    fr: '',
  }),
  // The protection scheme is British. An empty entry is skipped for the first one, so that one is empty too.
  [Keys.AtolUrl]: perMarket((site, language) => (language === 'en-GB' ? `${site}/atol-protection` : '')),
};
