export const checkout = {
  'mobile_app.checkout.general.input_errors': 'Something went wrong. Check your details and try again.',
};
