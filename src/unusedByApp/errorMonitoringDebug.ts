import type { ErrorMonitoringTracker } from '../core/services/errorMonitoring/errorMonitoringTracker';

/** Takes failures and keeps none, for a run that shouldn't report. */
export class ErrorMonitoringDebug implements ErrorMonitoringTracker {
  initialize(): void {
    throw new Error('Method not implemented.');
  }

  async recordError(): Promise<void> {}

  async recordErrorByName(): Promise<void> {}
}
