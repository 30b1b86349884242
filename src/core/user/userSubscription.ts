/** The traveller's membership. */
export const UserSubscription = {
  standard: 'STD',
  plus: 'CORVANTA_PLUS',
  prospect: 'PROSPECT',
} as const;
export type UserSubscription = (typeof UserSubscription)[keyof typeof UserSubscription];
