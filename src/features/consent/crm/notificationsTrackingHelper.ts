/*
 * Records that a push message was opened, both as an event and as a user property that marks what
 * follows with the campaign. The property stays until the cleanup function overwrites it, so the
 * two functions belong together. The exported helper binds the container's services to the leading
 * parameters, which leaves callers with the campaign id alone.
 */
import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { Analytics } from '../../../core/services/analytics/analyticsTrackerApi';
import type { GetUniqueIdentifier } from '../../account/getUniqueIdentifier';
import type { GetCrmDeviceId } from './getCrmDeviceId';

export const NotificationTrackingEventNames = { Open: 'push_notification_open' } as const;
export const NotificationTrackingProperties = { CampaignId: 'push_notification_campaign_id' } as const;

export const _cleanupNotificationAttribution = function cleanupNotificationAttribution(
  analytics: Pick<Analytics, 'setUserProperty'>,
): void {
  void analytics.setUserProperty(NotificationTrackingProperties.CampaignId, '');
};

export const _trackNotificationOpened = async function trackNotificationOpened(
  getUniqueIdentifier: GetUniqueIdentifier,
  getCrmDeviceId: GetCrmDeviceId,
  analytics: Pick<Analytics, 'log' | 'setUserProperty'>,
  campaignId: unknown,
): Promise<void> {
  // Both ids are awaited before anything is sent, so a failing lookup leaves neither the property
  // nor the event. The hardware id may be undefined while the CRM service isn't set up.
  const deviceId = await getUniqueIdentifier();
  const hardwareId = await getCrmDeviceId();
  // Set ahead of the event so that the event can already carry the campaign. Neither call is
  // awaited.
  void analytics.setUserProperty(NotificationTrackingProperties.CampaignId, String(campaignId));
  void analytics.log(NotificationTrackingEventNames.Open, {
    campaign_id: campaignId,
    hardware_id: hardwareId,
    device_id: deviceId,
  });
};

export type NotificationsTrackingHelper = {
  cleanupNotificationAttribution(): void;
  trackNotificationOpened(campaignId: unknown): Promise<void>;
};

/** Lets product analytics know which push message led into the app. */
export const notificationsTrackingHelper: NotificationsTrackingHelper = {
  /** At every start: a message counts for the visit that it opened. */
  cleanupNotificationAttribution: withDependencies(
    atomicAction(_cleanupNotificationAttribution),
    ServiceKeys.AnalyticsTrackerApi,
  ),

  trackNotificationOpened: withDependencies(
    atomicAction(_trackNotificationOpened),
    ServiceKeys.GetUniqueIdentifier,
    ServiceKeys.GetCrmDeviceId,
    ServiceKeys.AnalyticsTrackerApi,
  ),
};
