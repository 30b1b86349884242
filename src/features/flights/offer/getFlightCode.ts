/** "U21234", whether or not the number names its airline already. */
export const getFlightCode = (airlineCode: string, flightNumber = '') =>
  flightNumber.includes(airlineCode) ? flightNumber : `${airlineCode}${flightNumber}`;
