import type { ChatScreenEntryPoint } from './chatScreenEntryPoint';

/** A booking that the traveller asks about, with the address it was booked under. */
export type BookingIdContact = { bookingId: string; contactEmail?: string };

/** The screens of this feature by route name, with their parameters. */
export type SupportRoutes = {
  ChatScreen: { entryPoint: ChatScreenEntryPoint; bookingIdsContacts?: readonly BookingIdContact[] };
  NeedHelp: { bookingIdsContacts: readonly BookingIdContact[] };
  NeedHelpRevamp: Record<string, never>;
  CannotFindBooking: Record<string, never>;
  FAQ: { hideTitle: boolean };
};
