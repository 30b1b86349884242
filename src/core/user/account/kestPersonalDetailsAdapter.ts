import type { DateToUnixConverter } from '../../services/dates/dateToUnixConverter';
import { Gender, PersonalDetails } from '../personalDetails';
import type { AccountRecord } from './accountRecord';
import type { BasicDisplayNameFormatter } from './basicDisplayNameFormatter';

export class KestPersonalDetailsAdapter {
  constructor(
    private readonly displayNameFormatter: BasicDisplayNameFormatter,
    private readonly dateToUnixConverter: DateToUnixConverter,
  ) {}

  adapt(record: AccountRecord): PersonalDetails {
    return new PersonalDetails(
      Object.values(Gender).find((gender) => gender === record.gender),
      record.name || undefined,
      record.lastName || undefined,
      this.displayNameFormatter.format(record.name, record.lastName),
      this.adaptBirthdate(record.birthdate),
      record.profilePicture || undefined,
    );
  }

  private adaptBirthdate(birthdate?: string): number | undefined {
    const date = birthdate ? this.dateToUnixConverter.convertFromFullDate(birthdate) : undefined;
    return Number.isFinite(date) ? date : undefined;
  }
}
