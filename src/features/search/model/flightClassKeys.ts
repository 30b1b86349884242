import { FlightClass } from '../../flights/flightClass';
import { FlightClasses, type FlightClassOption } from './searchVocabulary';

const options: readonly [FlightClassOption, FlightClass][] = [
  [FlightClasses.economy, FlightClass.Economy],
  [FlightClasses.premiumEconomy, FlightClass.PremiumEconomy],
  [FlightClasses.business, FlightClass.Business],
  [FlightClasses.firstClass, FlightClass.FirstClass],
];

/** The cabin code of an option of the class picker; none for "any class". */
export function getAviqorKeyFromFlightClass(key: string): FlightClass | null {
  return options.find(([option]) => option.key === key)?.[1] ?? null;
}

export function getFlightClassFromAviqorKey(code?: string | null): FlightClassOption {
  return options.find(([, cabin]) => cabin === code)?.[0] ?? FlightClasses.any;
}
