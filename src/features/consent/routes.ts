import type { ConsentManagementEntryPoints } from './consentManagementEntryPoints';

/** The screens of this feature by route name, with their parameters. */
export type ConsentRoutes = {
  /** Told when the screen closes, which it does only with a stored choice. */
  ConsentOnboardingScreen: { onClose: () => void };
  /** Told after a save. */
  ConsentManagementScreen: { entryPoint: ConsentManagementEntryPoints; onClose?: () => void };
  OnboardingNotificationScreen: undefined;
};
