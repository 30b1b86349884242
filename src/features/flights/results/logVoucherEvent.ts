import type { Analytics } from '../../../core/services/analytics/analyticsTrackerApi';

export function logVoucherEvent(
  analytics: Pick<Analytics, 'log'>,
  label: 'shown' | 'closed',
  web2appSearchId: string | undefined,
): void {
  void analytics.log('web2app_banner', {
    event_action: 'voucher',
    event_label: label,
    web2app_searchID: web2appSearchId,
  });
}
