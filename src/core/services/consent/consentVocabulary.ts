/** The four categories of a traveller's privacy choice. */
export const ConsentType = {
  Technical: 'technical',
  NonEU: 'non-eu',
  Measurement: 'measurement',
  Personalization: 'personalization',
} as const;
export type ConsentType = (typeof ConsentType)[keyof typeof ConsentType];

export type GivenConsent = { consentType: ConsentType; accepted: boolean };

/** The consent hub's names of the categories. */
export const ConsentRemoteStorageType = {
  Technical: 'TECHNICAL',
  NonEU: 'DATA_TRANSFER',
  Measurement: 'MEASUREMENT',
  Personalization: 'PERSONALISATION',
} as const;
export type ConsentRemoteStorageType =
  (typeof ConsentRemoteStorageType)[keyof typeof ConsentRemoteStorageType];

export const consentAppToRemoteStorageMap: Record<ConsentType, ConsentRemoteStorageType> = {
  [ConsentType.Technical]: ConsentRemoteStorageType.Technical,
  [ConsentType.NonEU]: ConsentRemoteStorageType.NonEU,
  [ConsentType.Measurement]: ConsentRemoteStorageType.Measurement,
  [ConsentType.Personalization]: ConsentRemoteStorageType.Personalization,
};

/** The signals of the product analytics' consent mode. */
export const GoogleConsentModeKeys = {
  AnalyticsStorage: 'analytics_storage',
  AdStorage: 'ad_storage',
  AdUserData: 'ad_user_data',
  AdPersonalization: 'ad_personalization',
} as const;
export type GoogleConsentModeKeys = (typeof GoogleConsentModeKeys)[keyof typeof GoogleConsentModeKeys];

const forAdvertising: readonly ConsentType[] = [ConsentType.NonEU, ConsentType.Personalization];

/** What must be accepted, all of it, for a signal to be granted. */
export const consentModeToAppMap: Record<GoogleConsentModeKeys, readonly ConsentType[]> = {
  [GoogleConsentModeKeys.AnalyticsStorage]: [ConsentType.Technical],
  [GoogleConsentModeKeys.AdStorage]: forAdvertising,
  [GoogleConsentModeKeys.AdUserData]: forAdvertising,
  [GoogleConsentModeKeys.AdPersonalization]: forAdvertising,
};

export const SubConsentValue = { Granted: 'GRANTED', Denied: 'DENIED' } as const;
export type SubConsentValue = (typeof SubConsentValue)[keyof typeof SubConsentValue];

export const ConsentTouchpoint = {
  Onboarding: 'onboarding',
  Management: 'management',
  App: 'app-consent-screen',
} as const;
export type ConsentTouchpoint = (typeof ConsentTouchpoint)[keyof typeof ConsentTouchpoint];

export const ConsentAction = { APP: 'app-notification' } as const;

export const PredefinedConsent = {
  All: 'all',
  NecessaryOnly: 'necessaryOnly',
  ManageSettings: 'manageSettings',
  CookiePolicy: 'cookiePolicy',
} as const;
export type PredefinedConsent = (typeof PredefinedConsent)[keyof typeof PredefinedConsent];

/** The stored choice and the circumstances in which it was made. */
export type ConsentDetails = {
  email?: string;
  udid?: string;
  language: string;
  country: string;
  brand: string;
  bp: string;
  touchpoint: ConsentTouchpoint;
  consents: GivenConsent[];
  /** Unix seconds. */
  creation: number;
};
