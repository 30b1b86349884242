import { LoggingDataLevelTypes, LoggingDataTypes } from '../developerLog/loggingVocabulary';
import { sendToDeveloperLog } from '../developerLog/sendToDeveloperLog';
import { maskSecrets } from '../secrets';
import { adaptLogAttributes, type LogAttributes } from './adaptLogAttributes';
import { ErrorMonitoringSentry } from './errorMonitoringSentry';
import type { ErrorMonitoringTracker } from './errorMonitoringTracker';

type Tracker = Pick<ErrorMonitoringTracker, 'recordError' | 'recordErrorByName'>;
type Attributes = Readonly<Record<string, unknown>>;

/** Attributes hold the arguments of failed actions, so a secret may be among them. */
function adaptAttributes(attributes: Attributes = {}): LogAttributes {
  return adaptLogAttributes(maskSecrets(attributes));
}

function logForDevelopers(action: string, properties: Record<string, unknown>): void {
  sendToDeveloperLog(action, LoggingDataTypes.Error, LoggingDataLevelTypes.Error, properties);
}

export type ErrorMonitoring = Pick<ErrorMonitoringApi, 'recordError' | 'recordErrorByName'>;

/** The one place where the app records a failure that it wants to know of later. */
export class ErrorMonitoringApi {
  private static instance: ErrorMonitoringApi | undefined;

  static getInstance(): ErrorMonitoringApi {
    ErrorMonitoringApi.instance ??= ErrorMonitoringApi.createInstance();
    return ErrorMonitoringApi.instance;
  }

  private static createInstance(): ErrorMonitoringApi {
    return new ErrorMonitoringApi([ErrorMonitoringSentry.getInstance()]);
  }

  constructor(private readonly trackers: readonly Tracker[]) {}

  /** Failures of one name are grouped together, whatever the error. */
  async recordError(error: unknown, name: string, attributes?: Attributes): Promise<void> {
    const adapted = adaptAttributes(attributes);
    await Promise.all(this.trackers.map((tracker) => tracker.recordError(error, name, adapted)));
    logForDevelopers('Error', { error: maskSecrets(error), fingerPrint: name, attributes: adapted });
  }

  /** For a failure without an error of its own. */
  async recordErrorByName(name: string, attributes?: Attributes): Promise<void> {
    const adapted = adaptAttributes(attributes);
    await Promise.all(this.trackers.map((tracker) => tracker.recordErrorByName(name, adapted)));
    logForDevelopers(name, { attributes: adapted });
  }
}
