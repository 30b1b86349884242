import { useCallback } from 'react';
import {
  type ErrorMonitoring,
  ErrorMonitoringApi,
} from '../../../core/services/errorMonitoring/errorMonitoringApi';
import { type MailAppOptions, openMailApp } from '../../../platform/mailApp';

/** A callback that opens the traveller's mail app. A failure is recorded and passed on. */
export function useEmailLink(
  { title, cancelLabel }: MailAppOptions,
  errorMonitoring: Pick<ErrorMonitoring, 'recordErrorByName'> = ErrorMonitoringApi.getInstance(),
): () => Promise<void> {
  return useCallback(async () => {
    try {
      await openMailApp({ title, cancelLabel });
    } catch (error) {
      void errorMonitoring.recordErrorByName('EmailLinkError', { error: String(error) });
      throw error;
    }
  }, [title, cancelLabel, errorMonitoring]);
}
