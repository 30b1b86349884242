/** What a trip's notification opens shows the same as what its further options open. */
export { default } from './BookingTripFindFlightsCredentialsScreen';
