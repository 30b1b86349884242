import { type TrackingPermissionResult, trackingPermission } from '../../../platform/trackingPermission';
import { type Analytics, AnalyticsTrackerApi } from '../analytics/analyticsTrackerApi';
import { localDeviceUtility } from '../device/localDeviceUtility';
import { type ErrorMonitoring, ErrorMonitoringApi } from '../errorMonitoring/errorMonitoringApi';
import { PermissionAuthorizationStatus } from './permissionAuthorizationStatus';

const statuses: Readonly<Partial<Record<string, PermissionAuthorizationStatus>>> = {
  unavailable: PermissionAuthorizationStatus.unavailable,
  denied: PermissionAuthorizationStatus.notDetermined,
  limited: PermissionAuthorizationStatus.limited,
  granted: PermissionAuthorizationStatus.granted,
  blocked: PermissionAuthorizationStatus.denied,
} satisfies Record<TrackingPermissionResult, PermissionAuthorizationStatus>;

/**
 * The permission to track the traveller across apps. Android knows none and counts as granted. Without an
 * answer from the system there is no status, which callers take as not granted.
 */
export class PermissionHandler {
  constructor(
    private readonly errorMonitoring: Pick<ErrorMonitoring, 'recordErrorByName'>,
    private readonly analytics: Pick<Analytics, 'log'>,
    private readonly permission = trackingPermission,
  ) {}

  async getAuthorizationStatus(): Promise<PermissionAuthorizationStatus | undefined> {
    if (localDeviceUtility.isAndroid()) {
      return PermissionAuthorizationStatus.granted;
    }
    try {
      return this.getPermissionAuthorizationStatus(await this.permission.check());
    } catch (error) {
      this.recordFailure('FailedPermissionCheckForAppTrackingTransparencyAuthorization', error);
      return undefined;
    }
  }

  async requestAuthorization(): Promise<PermissionAuthorizationStatus | undefined> {
    if (localDeviceUtility.isAndroid()) {
      return PermissionAuthorizationStatus.granted;
    }
    try {
      const status = this.getPermissionAuthorizationStatus(await this.permission.request());
      const isGranted = status === PermissionAuthorizationStatus.granted;
      void this.analytics.log(isGranted ? 'ios_tracking_allowed' : 'ios_tracking_denied');
      return status;
    } catch (error) {
      this.recordFailure('FailedPermissionRequestForAppTrackingTransparencyAuthorization', error);
      return undefined;
    }
  }

  getPermissionAuthorizationStatus(result: string): PermissionAuthorizationStatus | undefined {
    return statuses[result];
  }

  private recordFailure(name: string, error: unknown): void {
    void this.errorMonitoring.recordErrorByName(name, { errorDescription: String(error) });
  }
}

export const permissionHandler = new PermissionHandler(
  ErrorMonitoringApi.getInstance(),
  AnalyticsTrackerApi.getInstance(),
);
