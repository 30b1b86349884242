import type { UnixDate } from '../../../core/services/dates/timestampAdapter';
import type { UnixDateFormatter } from '../../../core/services/dates/unixDateFormatter';
import type { Traveller } from './traveller';

export class TravellersCartParameterBuilder {
  /** Birthdays and the dates of documents are calendar days: they need a formatter over UTC. */
  constructor(private readonly dateFormatter: Pick<UnixDateFormatter, 'formatToYearMonthDayWithDash'>) {}

  build({ personalDetails, travelDocument }: Traveller, index: number) {
    return {
      id: index + 1,
      gender: personalDetails?.gender,
      name: personalDetails?.name,
      surname: personalDetails?.surname,
      dateOfBirth: this.formatDay(personalDetails?.dateOfBirth),
      nationality: travelDocument?.nationality?.code,
      residentialCity: null,
      document: {
        issueCountry: travelDocument?.countryOfIssue?.code,
        issueDate: this.formatDay(travelDocument?.issueDate),
        expiryDate: this.formatDay(travelDocument?.expiryDate),
        type: travelDocument?.type,
        number: travelDocument?.number,
      },
    };
  }

  private formatDay(date: UnixDate | null | undefined): string | null {
    return date === undefined || date === null ? null : this.dateFormatter.formatToYearMonthDayWithDash(date);
  }
}
