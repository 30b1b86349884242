/*
 * Turns the payload of a deeplink event into a tracked visit followed by navigation; the link
 * handler and the tracking helper are arguments so that they can be replaced.
 */
import { atomicAction } from '../../../core/di/atomicAction';
import { handleExternalLink } from '../../../navigation/links/handleExternalLink';
import { parseUri } from '../../../navigation/links/uri';
import type { CrmEventId, CrmEventPayload } from './createEventHandlerService';
import { notificationsTrackingHelper } from './notificationsTrackingHelper';

const UNKNOWN_CAMPAIGN = 'unknown';

/** Opens the link of a push message that the traveller has tapped. */
export const _handleCrmDeeplinkEvent = async function handleCrmDeeplinkEvent(
  _eventId: CrmEventId,
  payload: CrmEventPayload,
  handleLink: (link: string) => Promise<void> = handleExternalLink,
  trackingHelper: Pick<
    typeof notificationsTrackingHelper,
    'trackNotificationOpened'
  > = notificationsTrackingHelper,
): Promise<void> {
  const { url } = payload;
  // The payload comes untyped from the service; rejecting here means that neither tracking nor
  // navigation has begun.
  if (typeof url !== 'string') {
    throw new Error('A push message without a link');
  }
  // The default applies when the query has no c: '?c=2025' gives 2025, '/flights' gives 'unknown'.
  const { c: campaignId = UNKNOWN_CAMPAIGN } = parseUri(url).query;
  await trackingHelper.trackNotificationOpened(campaignId);
  await handleLink(url);
};

export const handleCrmDeeplinkEvent = atomicAction(_handleCrmDeeplinkEvent);
