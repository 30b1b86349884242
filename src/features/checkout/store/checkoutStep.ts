/** The steps of the flight checkout in their order. */
export enum CheckoutStep {
  flight = 0,
  contactInfo = 1,
  travellers = 2,
  fares = 3,
  webview = 4,
  thankYouPage = 5,
}
