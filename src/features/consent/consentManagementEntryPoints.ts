/** From where the management screen was opened; analytics learn it. */
export const ConsentManagementEntryPoints = {
  Onboarding: 'consent_onboarding',
  Account: 'account',
} as const;
export type ConsentManagementEntryPoints =
  (typeof ConsentManagementEntryPoints)[keyof typeof ConsentManagementEntryPoints];
