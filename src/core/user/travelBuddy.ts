import type { PersonalDetails } from './personalDetails';

/** A fellow traveller whom a traveller has saved. */
export class TravelBuddy {
  constructor(
    /** A whole number, unique within one account's list. */
    public id: number,
    public personalDetails: PersonalDetails,
  ) {}
}
