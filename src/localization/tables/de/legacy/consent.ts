/*
 * Holds the German consent texts of the legacy table. Their type ties them to the English object:
 * a key that is missing here, or one that English doesn't have, fails to compile. English is
 * imported as a type only, so that import is erased and brings no English texts along with the
 * German ones. The one value import is the website name, which is built into the onboarding
 * description.
 */
import { brandWebsite } from '../../brandWebsite';
import type { ENConsent } from '../../en/legacy/consent';

export const DEConsent: Record<keyof typeof ENConsent, string> = {
  'flights_app.consent.general.accept_all': 'Alle akzeptieren',
  'flights_app.consent.general.deny_all': 'Alle ablehnen',
  'flights_app.consent.general.select_all': 'Alle auswählen',
  'flights_app.consent.general.required': 'Erforderlich',
  'flights_app.consent.onboarding.title': 'Sie entscheiden, was Sie teilen',
  'flights_app.consent.onboarding.description': `Wir erfassen, wann und wie Sie ${brandWebsite} nutzen, um Ihnen ein persönlicheres Erlebnis zu bieten.\nDiese Informationen teilen wir mit europäischen und außereuropäischen Dritten, um uns Ihre Angaben zu merken, Ihnen relevante Anzeigen zu zeigen und unsere Dienste zu verbessern.\nWeitere Informationen finden Sie in unserer [Cookie-Richtlinie](%@).`,
  'flights_app.consent.onboarding.manage_settings': 'Einstellungen verwalten',
  'flights_app.consent.onboarding.necessary_only': 'Nur mit erforderlichen Einstellungen fortfahren',
  'flights_app.consent.management.title': 'Datenschutzeinstellungen',
  'flights_app.consent.management.disclaimer.description': 'Mit den Optionen in diesem Bereich legen Sie fest, ob Sie den unten beschriebenen Zwecken der einzelnen Tracking-Technologien zustimmen. Wenn Sie einem Zweck nicht zustimmen, sind die zugehörigen Funktionen möglicherweise nicht verfügbar.',
  'flights_app.consent.management.technical_title': 'Technische Zustimmung',
  'flights_app.consent.management.technical_description': 'Diese Cookies sind unbedingt erforderlich, um die Website zu betreiben, auf ihr zu navigieren und unsere Dienste gemäß Ihren Einstellungen bereitzustellen. Ohne sie können Sie unsere Such- und Vergleichsfunktionen nicht nutzen, Ihre bevorzugte Währung nicht behalten, sich nicht einloggen, Ihr persönliches Konto nicht verwenden und nichts reservieren.\nWir nutzen sie auch, um Zugriffsstatistiken und die Leistung verschiedener Versionen derselben Website zu messen („A/B-Tests“). So erkennen wir Navigationsprobleme, ordnen unsere Inhalte und sorgen für Sicherheit.',
  'flights_app.consent.management.non_eu_title': 'Datenübermittlung in Drittländer',
  'flights_app.consent.management.non_eu_description': 'Einige unserer Partner haben ihren Sitz außerhalb der Europäischen Union, in Ländern, deren Gesetze Ihre personenbezogenen Daten möglicherweise nicht im gleichen Maß schützen.\nMit Ihrer Zustimmung können Cookies Ihre Daten für die von Ihnen in diesem Bereich akzeptierten Zwecke an diese Partner übermitteln.',
  'flights_app.consent.management.measurement_title': 'Messung',
  'flights_app.consent.management.measurement_description': 'Mit diesen Cookies verstehen wir, wie Sie uns gefunden haben und wie Sie unsere Website nutzen, z.\u00a0B. welche Seiten Sie besuchen und wonach Sie suchen.\nWir verwenden diese Informationen, um den Erfolg unserer Inhalte und Kampagnen zu messen und unsere Dienste zu verbessern.',
  'flights_app.consent.management.personalization_title': 'Personalisierung, Werbung und Retargeting',
  'flights_app.consent.management.personalization_description': 'Mit diesen Cookies passen wir und unsere Partner Inhalte, Angebote und Anzeigen auf Grundlage Ihrer Suchen und Buchungen an Ihre Interessen an.\nSo können wir Ihnen auch auf anderen Websites und in anderen Apps relevante Anzeigen zeigen. Ohne sie sehen Sie weiterhin Anzeigen, die für Sie aber weniger relevant sein können.',
  'flights_app.consent.management.show_description': 'Beschreibung anzeigen',
  'flights_app.consent.management.hide_description': 'Beschreibung ausblenden',
};
