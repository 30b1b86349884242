/**
 * English checkout errors. The payment_unclear pair covers an unknown outcome, so it asks for a
 * check before paying twice.
 */
export const checkout = {
  'mobile_app.checkout.general.input_errors': 'Something went wrong. Check your details and try again.',
  'mobile_app.checkout.payment_unclear.title': 'Your booking may have gone through',
  'mobile_app.checkout.payment_unclear.body': 'The connection broke off while you were paying. Check your trips and emails before you pay again.',
};
