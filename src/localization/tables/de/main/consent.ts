/*
 * Holds the German consent texts of the main table, typed by the English keys without those named
 * in Untranslated. The name of the cookie policy is kept apart from the sentences that mention it:
 * the two long descriptions have a {0}, and description_link has the words that fit there. This
 * lets the caller turn just those words into a link.
 */
import type { consent as english } from '../../en/main/consent';

/**
 * Keys that English has and this object doesn't. Exclude takes them out of the required keys, so
 * their absence compiles, while a new English key still fails here until it is translated or
 * listed. To add one of these translations, remove its name from the list as well, or the compiler
 * rejects the entry as unknown.
 */
type Untranslated =
  | 'mobile_app.consent.onboarding.necessary_only'
  | 'mobile_app.consent.onboarding.see_updated_privacy_policy';

/**
 * With a link element as the value for {0}, formatString turns onboarding.description into a list
 * of three pieces: the text before the link, the element and the text after it. With the string
 * "Cookie-Richtlinie" it returns one joined string. The description also quotes „Cookies
 * verwalten“, „Alle ablehnen“ and „Alle akzeptieren“, which are the texts of manage_settings,
 * deny_all and accept_all. Nothing links the quotes to those entries, so a changed label has to be
 * changed in the description too. \n\n separates paragraphs within one text.
 */
export const consent: Record<Exclude<keyof typeof english, Untranslated>, string> = {
  'mobile_app.consent.general.accept_all': 'Alle akzeptieren',
  'mobile_app.consent.general.deny_all': 'Alle ablehnen',
  'mobile_app.consent.general.required': 'Erforderlich',
  'mobile_app.consent.general.select_all': 'Alle auswählen',
  'mobile_app.consent.management.disclaimer.description': 'Mit den Optionen in diesem Bereich legen Sie fest, ob Sie den unten beschriebenen Zwecken der einzelnen Tracking-Technologien zustimmen. Wie diese Tracker uns helfen und wie sie funktionieren, erfahren Sie in unserer {0}. Wenn Sie einem Zweck nicht zustimmen, sind die zugehörigen Funktionen möglicherweise nicht verfügbar.',
  'mobile_app.consent.management.hide_description': 'Beschreibung ausblenden',
  'mobile_app.consent.management.measurement_description': 'Mit diesen Trackern verstehen wir, wie Sie die App nutzen und welche Inhalte und Anzeigen am besten ankommen. So können wir unsere Reichweite messen und unsere Dienste verbessern.',
  'mobile_app.consent.management.measurement_title': 'Messung',
  'mobile_app.consent.management.non_eu_description': 'Einige unserer Partner verarbeiten Daten in Ländern außerhalb der Europäischen Union, z.\u00a0B. in den USA, Australien, Singapur, Thailand und den Vereinigten Arabischen Emiraten. Diese Länder bieten möglicherweise nicht das gleiche Datenschutzniveau wie die EU. Wenn Sie zustimmen, können Ihre Daten für die von Ihnen akzeptierten Zwecke dorthin übermittelt werden.',
  'mobile_app.consent.management.non_eu_title': 'Datenübermittlung in Drittländer',
  'mobile_app.consent.management.personalization_description': 'Mit diesen Trackern erkennen wir und unsere Partner, wie Sie unsere Dienste nutzen, z.\u00a0B. welche Reisen Sie suchen und welche Seiten Sie besuchen.\n\nWir verwenden diese Informationen, um Ihnen personalisierte Funktionen, Inhalte und Anzeigen zu bieten, die Ihren Interessen entsprechen.\n\nSie können auch dazu dienen, Inhalte an anderer Stelle zu personalisieren, z.\u00a0B. auf anderen Websites, in anderen Apps und in sozialen Netzwerken.\n\nWir verwenden nur Informationen, die Sie nicht direkt identifizieren.',
  'mobile_app.consent.management.personalization_title': 'Personalisierung, Werbung und Retargeting',
  'mobile_app.consent.management.show_description': 'Beschreibung anzeigen',
  'mobile_app.consent.management.technical_description': 'Diese Cookies sind unbedingt erforderlich, damit die App funktioniert. Mit ihnen können Sie suchen, buchen, sich einloggen und sicher bezahlen, und sie merken sich Ihre Datenschutzeinstellungen.\n\nWir nutzen sie auch für Zugriffsstatistiken und A/B-Tests, damit die App zuverlässig funktioniert.',
  'mobile_app.consent.management.technical_title': 'Technische Cookies',
  'mobile_app.consent.management.title': 'Cookie-Einstellungen',
  'mobile_app.consent.onboarding.description': 'Wir verwenden Tracking-Technologien für technische Zwecke und, mit Ihrer Zustimmung, auch für andere Zwecke (darunter Reichweitenmessung sowie personalisierte Inhalte und Anzeigen), wie in unserer {0} beschrieben.\n\nSie können Ihre Zustimmung, auch zur Datenübermittlung in Länder außerhalb der EU, jederzeit frei erteilen, verweigern oder widerrufen, indem Sie „Cookies verwalten“ oder „Alle ablehnen“ wählen. Wenn Sie „Alle akzeptieren“ wählen, stimmen Sie der Verwendung zu (einschließlich der Datenübermittlung in Länder außerhalb der EU).',
  'mobile_app.consent.onboarding.description_link': 'Cookie-Richtlinie',
  'mobile_app.consent.onboarding.manage_settings': 'Cookies verwalten',
  'mobile_app.consent.onboarding.not_now': 'Nicht jetzt',
  'mobile_app.consent.onboarding.title': 'Ihre Privatsphäre ist uns wichtig',
  'mobile_app.consent.onboarding.updated_version_description': 'Wir haben eine neue Cookie-Richtlinie. Bitte nehmen Sie sich einen Moment Zeit, um sie zu lesen und Ihre Einstellungen zu bestätigen.',
  'mobile_app.consent.onboarding.updated_version_title': 'Wir haben unsere Cookie-Richtlinie aktualisiert',
};
