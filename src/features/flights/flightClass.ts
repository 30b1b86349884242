/** Cabin codes, as they travel in searches, links and stored preferences. */
export const FlightClass = {
  Any: 'A',
  Economy: 'Y',
  PremiumEconomy: 'P',
  Business: 'C',
  FirstClass: 'F',
} as const;
export type FlightClass = (typeof FlightClass)[keyof typeof FlightClass];
