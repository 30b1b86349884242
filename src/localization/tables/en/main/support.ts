/**
 * English texts for the support screen: help topics, a missing-booking explanation, banners for
 * signing in or having no trip yet, and a prompt to search packages. Keys must stay flat strings,
 * because mobile_app.support.faq is a text itself and also the prefix of others such as
 * mobile_app.support.faq.car; nested objects could not hold both. The numbered content.1 and
 * content.2 form one explanation, and the second answers the first, so keep their order. Some
 * wording repeats under different keys, so change "Can’t find my booking" in both places.
 */
export const support = {
  'mobile_app.support.booking_section': 'Help with your bookings',
  'mobile_app.support.cannot_find_booking.content.1':
    'You’ll only see trips that were booked with an email address linked to your account.',
  'mobile_app.support.cannot_find_booking.content.2':
    'Did you use a different address? Add it to your account and your trip will appear in My trips.',
  'mobile_app.support.cannot_find_booking.manage_cta': 'Manage email addresses',
  'mobile_app.support.chat_banner.text': 'Once you’ve booked a trip, you can get help with it here.',
  'mobile_app.support.faq': 'Frequently asked questions',
  'mobile_app.support.faq.car': 'Car hire',
  'mobile_app.support.faq.flights': 'Flights',
  'mobile_app.support.faq.flights_hotel': 'Flight + Hotel',
  'mobile_app.support.faq.hotels': 'Hotels',
  'mobile_app.support.faq.london_eye': 'London Eye',
  'mobile_app.support.help_modal.cta': 'Search packages',
  'mobile_app.support.help_modal.text':
    'Tell us where and when you’d like to go, and we’ll find Flight + Hotel packages for you to choose from.',
  'mobile_app.support.help_modal.title': 'Ready for your next trip?',
  'mobile_app.support.how_can_we_help.cant_find_my_booking': 'Can’t find my booking',
  'mobile_app.support.how_can_we_help.frequently_asked_questions': 'Frequently asked questions',
  'mobile_app.support.how_can_we_help.help_to_book': 'Help to book a package',
  'mobile_app.support.how_can_we_help.help_with_a_booking': 'Help with a booking',
  'mobile_app.support.how_can_we_help.title': 'How can we help?',
  'mobile_app.support.no_booking': 'Can’t find my booking',
  'mobile_app.support.sign_in_banner.description': 'Sign in to see your trips and get help quicker.',
  'mobile_app.support.sign_in_banner.title': 'Already have a booking?',
};
