import { isRecord } from '../../isRecord';
import type { Analytics } from '../../services/analytics/analyticsTrackerApi';
import type { ErrorMonitoring } from '../../services/errorMonitoring/errorMonitoringApi';

function toText(error: unknown): string | undefined {
  if (isRecord(error) && !(error instanceof Error) && error.code !== undefined) {
    return String(error.code);
  }
  return isRecord(error) && error.message !== undefined ? String(error.message) : JSON.stringify(error);
}

export class FirebaseLogoutTracker {
  constructor(
    private readonly analytics: Pick<Analytics, 'log'>,
    private readonly errorMonitoring: Pick<ErrorMonitoring, 'recordErrorByName'>,
  ) {}

  logSuccess(): void {
    void this.analytics.log('logout_success');
  }

  logError(error: unknown, context: string): void {
    void this.errorMonitoring.recordErrorByName('logout_error', {
      context,
      error: toText(error) || 'Unknown error',
    });
  }
}
