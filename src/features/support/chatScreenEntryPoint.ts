/** Where the chat was opened from, as its analytics events name it. */
export const ChatScreenEntryPoint = {
  BookingsList: 'Booking_List',
  BookingDetails: 'Booking_Details',
  NeedHelp: 'Need_Help',
  ChatBookingChoice: 'Chat_Booking_Choice',
  ContactReason: 'Contact_Reason',
} as const;
export type ChatScreenEntryPoint = (typeof ChatScreenEntryPoint)[keyof typeof ChatScreenEntryPoint];
