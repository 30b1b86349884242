import { sandboxPhone } from './sandboxPhone';

/**
 * What the system says about tracking the traveller across apps: `denied` means that the app may still ask,
 * `blocked` that it may not, `unavailable` that there is no such permission here.
 */
export type TrackingPermissionResult = 'unavailable' | 'denied' | 'limited' | 'granted' | 'blocked';

export type TrackingPermission = {
  check(): Promise<TrackingPermissionResult>;
  request(): Promise<TrackingPermissionResult>;
};

export const trackingPermission: TrackingPermission = {
  check: () => sandboxPhone.checkPermission('tracking'),
  request: () => sandboxPhone.askPermission('tracking'),
};
