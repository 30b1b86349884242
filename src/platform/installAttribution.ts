import { telemetry } from './telemetry';

/** The service that tells which advertisement led to an installation. */
export const installAttribution = {
  /** Without an id it forgets the account. */
  setCustomerUserId(userId: string | null): void {
    telemetry.record('attribution_user', { userId });
  },

  async logEvent(name: string, values: Readonly<Record<string, unknown>>): Promise<void> {
    telemetry.record('attribution_event', { name, values });
  },
};
