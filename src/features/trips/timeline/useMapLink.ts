import { useCallback } from 'react';
import {
  type ErrorMonitoring,
  ErrorMonitoringApi,
} from '../../../core/services/errorMonitoring/errorMonitoringApi';
import { openMapLink } from '../../../platform/mapLink';

/** Gives what shows a place in a map app. When none opens, that is recorded and the call fails. */
export function useMapLink(
  latitude: number,
  longitude: number,
  errorMonitoring: Pick<ErrorMonitoring, 'recordErrorByName'> = ErrorMonitoringApi.getInstance(),
): () => Promise<void> {
  return useCallback(async () => {
    try {
      await openMapLink({ latitude, longitude });
    } catch (error) {
      void errorMonitoring.recordErrorByName('MapLinkError', { error });
      throw error;
    }
  }, [latitude, longitude, errorMonitoring]);
}
