import { isRecord } from '../../isRecord';
import { readText } from '../../readText';
import { Gender, PersonalDetails } from '../personalDetails';

export type StoredFields = Record<string, unknown>;

export const recordIn = (value: unknown): StoredFields | undefined => (isRecord(value) ? value : undefined);

export function personalDetailsIn(value: unknown): PersonalDetails {
  const stored = recordIn(value) ?? {};
  return new PersonalDetails(
    Object.values(Gender).find((gender) => gender === stored.gender),
    readText(stored.name),
    readText(stored.surname),
    readText(stored.displayName),
    typeof stored.dateOfBirth === 'number' ? stored.dateOfBirth : undefined,
    readText(stored.profilePicture),
  );
}
