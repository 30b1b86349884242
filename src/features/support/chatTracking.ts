export const ChatEvent = { Chat: 'chat', ChatResponse: 'chat_response' } as const;

export const ChatEventAction = {
  Icon: 'icon',
  Cta: 'cta',
  ChatOpen: 'chat_open',
  TermsAndConditions: 'terms_and_conditions',
  BookingCard: 'booking_card',
  BackArrow: 'back_arrow',
  Click: 'click',
} as const;

export const ChatEventLabel = {
  ChatWithUs: 'chat_with_us',
  Click: 'click',
  Error: 'error',
  Success: 'success',
} as const;
