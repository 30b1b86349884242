import type { AirportsByCode } from '../bookingOrder';

/** An airport whose city isn't named stands for it. */
export const getCityName = ({ cityName, name }: AirportsByCode[string]): string => cityName || name;
