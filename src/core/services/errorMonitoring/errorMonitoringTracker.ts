import type { LogAttributes } from './adaptLogAttributes';

/** A service that keeps failures. The name of a failure is what it is grouped by. */
export interface ErrorMonitoringTracker {
  initialize(): void;
  recordError(error: unknown, name: string, attributes: LogAttributes): Promise<void>;
  recordErrorByName(name: string, attributes: LogAttributes): Promise<void>;
}
