import { isRecord } from '../../isRecord';
import { Gender, PersonalDetails } from '../personalDetails';

export type StoredFields = Record<string, unknown>;

export const recordIn = (value: unknown): StoredFields | undefined => (isRecord(value) ? value : undefined);
export const textIn = (value: unknown): string | undefined => (typeof value === 'string' ? value : undefined);

export function personalDetailsIn(value: unknown): PersonalDetails {
  const stored = recordIn(value) ?? {};
  return new PersonalDetails(
    Object.values(Gender).find((gender) => gender === stored.gender),
    textIn(stored.name),
    textIn(stored.surname),
    textIn(stored.displayName),
    typeof stored.dateOfBirth === 'number' ? stored.dateOfBirth : undefined,
    textIn(stored.profilePicture),
  );
}
