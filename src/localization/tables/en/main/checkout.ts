export const checkout = {
  'mobile_app.checkout.general.input_errors': 'Something went wrong. Check your details and try again.',
  'mobile_app.checkout.payment_unclear.title': 'Your booking may have gone through',
  'mobile_app.checkout.payment_unclear.body': 'We lost the connection during your payment. Check your trips and your emails before you pay again.',
};
