/** What can go wrong between a flight search and its checkout. Screens choose their texts and pictures by it. */
export enum FlightError {
  NO_RESULTS = 404,
  SESSION_EXPIRED = 410,
  GENERIC_ERROR = 500,
  INPUT_ERROR = 400,
}
