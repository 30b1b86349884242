import { type Analytics, AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';

export const DeleteAccountLabel = { Delete: 'delete', Cancel: 'cancel' } as const;
type DeleteAccountLabel = (typeof DeleteAccountLabel)[keyof typeof DeleteAccountLabel];

type Tracker = Pick<Analytics, 'log'>;

export const deleteAccountTracker = {
  logAction(label: DeleteAccountLabel, tracker: Tracker = AnalyticsTrackerApi.getInstance()): void {
    void tracker.log('delete_account', { event_label: label, app_screen_name: 'Personal_Details' });
  },
  logResponse(isDeleted: boolean, tracker: Tracker = AnalyticsTrackerApi.getInstance()): void {
    void tracker.log('delete_account_response', {
      event_label: isDeleted ? 'success' : 'error',
      app_screen_name: 'Personal_Details/Account',
    });
  },
};
