import type { Cents } from './fares';
import type { Offer } from './offers';

/** The kinds of fare by the codes that requests use. */
export const FareCode = { standard: 'STD', plus: 'CORVANTA_PLUS' } as const;
export type FareCode = (typeof FareCode)[keyof typeof FareCode];

const PLUS_PRICE = 0.94;
const airlinesWithCommission: readonly string[] = ['FR', 'RK'];
const COMMISSION: Cents = 900;

export const priceFor = ({ price }: Offer, fare: FareCode): Cents =>
  fare === FareCode.plus ? Math.round(price * PLUS_PRICE) : price;

/** What the agency adds for airlines that pay it nothing; the price includes it. */
export function commissionOf({ ways }: Offer): Cents {
  const counted = ways.filter(({ flights }) =>
    flights.some(({ airline }) => airlinesWithCommission.includes(airline.code)),
  );
  return counted.length * COMMISSION;
}
