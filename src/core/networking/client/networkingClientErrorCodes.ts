/** The client's own codes, beside the HTTP statuses that callers ask for by name. */
export enum NetworkingClientErrorCodes {
  GenericError = 0,
  ServerError = 500,
  Unauthorized = 401,
  NotFound = 404,
  Unknown = 1000,
  RequestCanceled = 1001,
  ResponseNotValid = 1002,
}
