export const SupportEvents = {
  SupportNeedHelp: 'support_need_help',
  FaqCtaClicked: 'faq_cta_clicked',
  BookingHelp: 'booking_help',
  ContactReason: 'contact_reason',
} as const;

export const SupportScreenNames = {
  NeedHelp: 'Need_Help',
  Account: 'Account',
  BookingList: 'Booking_List',
  CannotFindBooking: 'Cannot_Find_Booking',
  ContactReason: 'Contact_Reason',
} as const;
export type SupportScreenName = (typeof SupportScreenNames)[keyof typeof SupportScreenNames];

/** The codes of products are the actions of the rows that lead to their answers. */
export const SupportEventActions = {
  Shown: 'shown',
  Click: 'click',
  Flights: 'F',
  FlightPlusHotel: 'F_H',
  Hotels: 'H',
  Car: 'CAR',
  LondonEye: 'LONDON_EYE',
  Back: 'back',
} as const;
export type SupportEventAction = (typeof SupportEventActions)[keyof typeof SupportEventActions];

export const SupportEventLabels = {
  CannotFindTrip: 'cant_find_trip',
  /** The blank belongs to it: the reports know this label so. */
  ManageEmail: ' manage_mail',
  Back: 'back',
  SuccessError: 'success/error',
  FaqCta: 'faq_cta',
  HelpDp: 'help_dp',
  HelpWithBooking: 'help_with_booking',
  ContactReason: 'Contact_Reason',
} as const;
