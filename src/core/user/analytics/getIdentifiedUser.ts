import type { User } from '../user';

/** The stored traveller whom analytics may name: there is a token, and an account that it belongs to. */
export function getIdentifiedUser(token?: string, user?: User): User | undefined {
  return token && user?.accountIdentifiers.hashedAccountID ? user : undefined;
}
