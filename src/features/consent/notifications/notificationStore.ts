import { createPersistedStore } from '../../../core/stores/createStore';

/** The places that can invite to turn on push messages. */
export const NotificationEntryPoint = { Onboarding: 'Onboarding', Deals: 'Deals' } as const;
export type NotificationEntryPoint = (typeof NotificationEntryPoint)[keyof typeof NotificationEntryPoint];

type NotificationState = {
  /** When each of them did so last, in unix seconds. */
  entryPoints: Partial<Record<NotificationEntryPoint, number>>;
  alreadySeenInThisSession: boolean;
};

export const initialState: NotificationState = {
  entryPoints: { Onboarding: undefined, Deals: undefined },
  alreadySeenInThisSession: false,
};

export const notificationStore = createPersistedStore(initialState, {
  name: 'notification-store',
  version: 1,
  fields: ['entryPoints'],
});
