import { type TripNotification, TripNotificationAction, type TripNotificationCta } from '../../tripRecords';
import {
  CtaTypeEnum,
  type NotificationActionReply,
  type NotificationReply,
  NotificationTypeEnum,
  type TripDetailsReply,
} from '../tripReplies';

export type AdaptTripNotification = (reply: TripDetailsReply) => TripNotification | undefined;

type Actions = Readonly<Partial<Record<string, TripNotificationAction>>>;

const supplierUseCases: readonly string[] = ['ryanair_supplier'];
const supplierActions: Actions = { SEE_CREDENTIALS: TripNotificationAction.ShowCredentials };

/** "empty" is the key of the empty text. */
export const adaptNotificationLabel = (text: { key?: string } | undefined): string =>
  text?.key ? `mobile_app.bookings.${text.key}` : 'empty';

export const adaptNotificationCta = (
  action: NotificationActionReply | undefined,
  actions: Actions,
): TripNotificationCta => ({
  label: adaptNotificationLabel(action?.label),
  action:
    (action?.cta?.type === CtaTypeEnum.ACTION ? actions[action.cta.value] : undefined) ??
    TripNotificationAction.None,
});

export const adaptSupplierNotification = ({
  usecase,
  title,
  message,
  action,
}: NotificationReply): TripNotification | undefined =>
  supplierUseCases.includes(usecase)
    ? {
        title: adaptNotificationLabel(title),
        body: adaptNotificationLabel(message),
        cta: adaptNotificationCta(action, supplierActions),
      }
    : undefined;

/** Only the most important notification counts, and only a supplier's is shown. */
export const adaptTripNotification: AdaptTripNotification = ({ data }) => {
  const [notification] = data.notifications;
  return notification?.type === NotificationTypeEnum.SUPPLIER_NOTIFICATION
    ? adaptSupplierNotification(notification)
    : undefined;
};
