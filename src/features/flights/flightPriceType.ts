/** The kinds of fare of a flight: the ordinary one and that of the paid membership. */
export const FlightPriceType = { standard: 'STD', plus: 'CORVANTA_PLUS' } as const;
export type FlightPriceType = (typeof FlightPriceType)[keyof typeof FlightPriceType];
