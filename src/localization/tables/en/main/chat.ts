/**
 * English title and prompt for picking a booking before a chat.
 */
export const chat = {
  'mobile_app.chat.intermediate_description': 'Select the booking you need help with',
  'mobile_app.chat.intermediate_title': 'Chat with us',
};
