import type { UnixDate } from '../services/dates/timestampAdapter';

export const Gender = { Male: 'M', Female: 'F' } as const;
export type Gender = (typeof Gender)[keyof typeof Gender];

export class PersonalDetails {
  constructor(
    public gender?: Gender,
    public name?: string,
    public surname?: string,
    public displayName?: string,
    public dateOfBirth?: UnixDate,
    public profilePicture?: string,
  ) {}

  clone(): PersonalDetails {
    return new PersonalDetails(
      this.gender,
      this.name,
      this.surname,
      this.displayName,
      this.dateOfBirth,
      this.profilePicture,
    );
  }

  compareTo(other: PersonalDetails): boolean {
    return JSON.stringify(this) === JSON.stringify(other);
  }
}
