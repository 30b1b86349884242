/** Which of a flight's reference codes a screen shows. */
export enum BookingFlightPnrType {
  ConfirmationCode = 0,
  AssistanceCode = 1,
}
