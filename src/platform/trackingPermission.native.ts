import {
  getTrackingPermissionsAsync,
  isAvailable,
  type PermissionResponse,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';
import type { TrackingPermission, TrackingPermissionResult } from './trackingPermission';
import { isAttributionSetUp } from './vendorSdk';

async function answer(ask: () => Promise<PermissionResponse>): Promise<TrackingPermissionResult> {
  // Without the service iOS has no text for the question, and ends an app that even looks.
  if (!isAttributionSetUp() || !isAvailable()) {
    return 'unavailable';
  }
  const { granted, status } = await ask();
  if (granted) {
    return 'granted';
  }
  return status === 'undetermined' ? 'denied' : 'blocked';
}

export const trackingPermission: TrackingPermission = {
  check: () => answer(getTrackingPermissionsAsync),
  request: () => answer(requestTrackingPermissionsAsync),
};
