import { isRecord } from '../../isRecord';

const fields = [
  'accountId',
  'hashedAccountId',
  'superAccountId',
  'hashedSuperAccountId',
  'gender',
  'name',
  'lastName',
  'birthdate',
  'profilePicture',
  /** Digits of the prefix, "||", the number. */
  'phoneNumber',
  'addressLine',
  'streetNumber',
  'postalCode',
  'city',
  'countryCode',
  'email',
] as const;

/** The account as the account back end tells it. */
export type AccountRecord = Partial<Record<(typeof fields)[number], string>>;

const isTold = (value: unknown) => typeof value === 'string' || typeof value === 'number';

/** The account in a reply's body, there under `data` or as the body itself; nothing when there is none. */
export function readAccountRecord(body: unknown): AccountRecord | undefined {
  const record = isRecord(body) && body.data ? body.data : body;
  if (!isRecord(record)) {
    return undefined;
  }
  const told = fields.filter((field) => isTold(record[field]));
  return told.length ? Object.fromEntries(told.map((field) => [field, String(record[field])])) : undefined;
}
