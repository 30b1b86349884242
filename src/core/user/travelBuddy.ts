import type { PersonalDetails } from './personalDetails';

/** A fellow traveller whom a traveller has saved. */
export class TravelBuddy {
  constructor(
    /** A whole number, unique within one account's list. */
    public id: number,
    public personalDetails: PersonalDetails,
  ) {}
}

/** The order in which travellers see them. */
export const byFirstName = (one: TravelBuddy, other: TravelBuddy): number =>
  (one.personalDetails.name ?? '').localeCompare(other.personalDetails.name ?? '');
