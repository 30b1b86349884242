/** Infants sit on somebody's lap. */
export type TravellerType = 'ADULT' | 'CHILD' | 'INFANT';

/** So many of each, adults first and infants last, as lists of travellers go. */
export function listTravellers(adults: number, children: number, infants: number): TravellerType[] {
  return [
    ...Array<TravellerType>(adults).fill('ADULT'),
    ...Array<TravellerType>(children).fill('CHILD'),
    ...Array<TravellerType>(infants).fill('INFANT'),
  ];
}
