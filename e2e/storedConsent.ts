const consents = ['technical', 'non-eu', 'measurement', 'personalization'].map((consentType) => ({
  consentType,
  accepted: true,
}));
const consentDetails = {
  consents,
  language: 'en',
  country: 'GB',
  brand: 'vantoro',
  bp: 'vantoro',
  touchpoint: 'onboarding',
  creation: 1,
  udid: 'journey',
};

/** What lies under `consent-store` on the device of someone who has chosen what the app may send. */
export const storedConsent = JSON.stringify({ version: 3, state: { inSync: true, consentDetails } });
