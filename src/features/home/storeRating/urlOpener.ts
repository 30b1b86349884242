import {
  type JSONConfigDeviceLanguageExtractor,
  jsonConfigDeviceLanguageExtractor,
} from '../../../core/config/jsonConfigDeviceLanguageExtractor';
import { isRecord } from '../../../core/isRecord';
import {
  type ErrorMonitoring,
  ErrorMonitoringApi,
} from '../../../core/services/errorMonitoring/errorMonitoringApi';
import { linkOpener } from '../../../platform/linkOpener';

/** Opens pages outside the app. */
export class URLOpener {
  constructor(
    private readonly languageExtractor: Pick<
      JSONConfigDeviceLanguageExtractor,
      'getConfigBasedOnDeviceLanguage'
    >,
    private readonly opener: Pick<typeof linkOpener, 'open'> = linkOpener,
    private readonly errorMonitoring: Pick<ErrorMonitoring, 'recordError'> = ErrorMonitoringApi.getInstance(),
  ) {}

  /** Nobody waits for it. An address that can't be opened is recorded. */
  open(address: string): void {
    this.opener
      .open(address)
      .catch((error: unknown) => this.errorMonitoring.recordError(error, 'URLOpener:open', { address }));
  }

  /** Opens the address that the displayed language's entry holds in the field. Fails when there is none. */
  openBasedOnDeviceLanguage(json: string, field: string): void {
    const entry = this.languageExtractor.getConfigBasedOnDeviceLanguage(json);
    const address = isRecord(entry) ? entry[field] : undefined;
    if (typeof address !== 'string' || !address) {
      throw new Error(`No address in "${field}"`);
    }
    this.open(address);
  }
}

export const urlOpener = new URLOpener(jsonConfigDeviceLanguageExtractor);
