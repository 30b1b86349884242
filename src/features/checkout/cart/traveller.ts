import type { UnixDate } from '../../../core/services/dates/timestampAdapter';
import type { Country } from '../../../core/user/contactInfo';
import type { PersonalDetails } from '../../../core/user/personalDetails';
import type { TravelDocumentType } from '../../../ui/forms/fieldTypes';

export class TravelDocument {
  constructor(
    public nationality?: Country,
    public type?: TravelDocumentType,
    public number?: string,
    public countryOfIssue?: Country,
    public issueDate?: UnixDate,
    public expiryDate?: UnixDate,
  ) {}

  clone(): TravelDocument {
    return new TravelDocument(
      this.nationality?.clone(),
      this.type,
      this.number,
      this.countryOfIssue?.clone(),
      this.issueDate,
      this.expiryDate,
    );
  }
}

/** Somebody who flies. */
export class Traveller {
  constructor(
    public personalDetails?: PersonalDetails,
    public travelDocument?: TravelDocument,
    /** The cart isn't told: typed travellers can be kept as companions of the account. */
    public isKeptAsBuddy = true,
  ) {}

  /** Whether the other, a saved companion for example, is the same person in every detail. */
  is(other: { personalDetails?: PersonalDetails }): boolean {
    return Boolean(
      this.personalDetails && other.personalDetails && this.personalDetails.compareTo(other.personalDetails),
    );
  }

  clone(): Traveller {
    return new Traveller(this.personalDetails?.clone(), this.travelDocument?.clone(), this.isKeptAsBuddy);
  }
}
