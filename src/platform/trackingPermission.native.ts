import {
  getTrackingPermissionsAsync,
  isAvailable,
  type PermissionResponse,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';
import type { TrackingPermission, TrackingPermissionResult } from './trackingPermission';

async function answer(ask: () => Promise<PermissionResponse>): Promise<TrackingPermissionResult> {
  if (!isAvailable()) {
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
