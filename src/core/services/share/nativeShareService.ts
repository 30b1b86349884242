import { shareSheet } from '../../../platform/shareSheet';
import { type ErrorMonitoring, ErrorMonitoringApi } from '../errorMonitoring/errorMonitoringApi';

const PDF = 'application/pdf';

/** Opens the system's share sheet. Both operations answer false when the traveller closed it. */
export class NativeShareService {
  constructor(
    private readonly errorMonitoring: Pick<ErrorMonitoring, 'recordError'>,
    private readonly sheet: Pick<typeof shareSheet, 'open'> = shareSheet,
  ) {}

  async shareFile(address: string, title: string, mediaType: string): Promise<boolean> {
    return this.open('NativeShareService.shareFile', { address, title, mediaType });
  }

  /** `rawData` is the document as Base64 text. */
  async sharePdfData({ rawData, title }: { rawData: string; title: string }): Promise<boolean> {
    return this.open('NativeShareService.sharePdfData', {
      address: `data:${PDF};base64,${rawData}`,
      title,
      mediaType: PDF,
    });
  }

  private async open(name: string, shared: Parameters<typeof shareSheet.open>[0]): Promise<boolean> {
    try {
      return await this.sheet.open(shared);
    } catch (error) {
      void this.errorMonitoring.recordError(error, name);
      throw error;
    }
  }
}

export const nativeShareService = new NativeShareService(ErrorMonitoringApi.getInstance());
