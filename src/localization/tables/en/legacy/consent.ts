/*
 * Holds the English consent texts of the legacy table and, through its type, the list of keys that
 * the German consent object must have. A key added here makes the German file fail to compile
 * until it has a translation as well, and a key removed here makes the German entry an error.
 */
import { brandWebsite } from '../../brandWebsite';

/**
 * The object has no type annotation, so keyof typeof ENConsent is the exact set of keys. Annotated
 * as Record<string, string>, it would yield just string, and the German object would no longer be
 * checked for missing keys. brandWebsite is put into the onboarding description once, when the
 * module is evaluated. The %@ in [cookie policy](%@) passes through formatString unchanged,
 * because that fills only {0}, {1} and so on; the code that shows the text has to supply the
 * link's target itself. \n starts a new line within one text.
 */
export const ENConsent = {
  'flights_app.consent.general.accept_all': 'Accept all',
  'flights_app.consent.general.deny_all': 'Deny all',
  'flights_app.consent.general.select_all': 'Select all',
  'flights_app.consent.general.required': 'Required',
  'flights_app.consent.onboarding.title': 'You choose what to share',
  'flights_app.consent.onboarding.description': `We collect information about when and how you use ${brandWebsite} to offer you a more personalised experience.\nWe share this information with European and non-European third parties to remember your details, show you relevant ads and improve our services.\nFor more information, read our [cookie policy](%@).`,
  'flights_app.consent.onboarding.manage_settings': 'Manage settings',
  'flights_app.consent.onboarding.necessary_only': 'Continue with necessary only',
  'flights_app.consent.management.title': 'Privacy settings',
  'flights_app.consent.management.disclaimer.description': 'The options in this section let you customise your consent preferences for every tracking technology used for the purposes described below. If you deny consent for a purpose, the related features may not be available.',
  'flights_app.consent.management.technical_title': 'Technical consent',
  'flights_app.consent.management.technical_description': 'These cookies are strictly necessary to run the website, to let you navigate it and to provide our services according to your settings. Without them, you can’t use our search and comparison tools, keep your preferred currency, sign in, use your personal account or make a reservation.\nWe also use them to measure traffic statistics and the performance of different versions of the same site ("A/B tests"), so that we can detect navigation problems, organise our content and keep the site secure.',
  'flights_app.consent.management.non_eu_title': 'Data transfer to third countries',
  'flights_app.consent.management.non_eu_description': 'Some of the partners we work with are based outside the European Union, in countries whose laws may not protect your personal data to the same standard.\nWith your consent, cookies may transfer your data to these partners for the purposes you’ve accepted in this section.',
  'flights_app.consent.management.measurement_title': 'Measurement',
  'flights_app.consent.management.measurement_description': 'These cookies help us understand how you found us and how you use our website, for example which pages you visit and which searches you make.\nWe use this information to measure how well our content and campaigns perform and to improve our services.',
  'flights_app.consent.management.personalization_title': 'Peronsalisation, Advertising and retargeting',
  'flights_app.consent.management.personalization_description': 'These cookies let us and our partners tailor content, offers and ads to your interests, based on your searches and bookings.\nThey also let us show you relevant ads on other websites and apps. Without them, you’ll still see ads, but they may be less relevant to you.',
  'flights_app.consent.management.show_description': 'See description',
  'flights_app.consent.management.hide_description': 'Hide description',
};
