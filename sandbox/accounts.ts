import { createHash } from 'node:crypto';
import { portrait } from './pictureAddresses';
import { emptyProfile, type Person, type Profile, people, type SignInStrategy } from './world/people';

/** Every traveller of the world signs in with it, until they change it. */
export const FIRST_PASSWORD = 'travel';

export interface Account {
  readonly id: string;
  readonly email: string;
  readonly strategy: SignInStrategy;
  readonly about: string;
  readonly programme?: Person['programme'];
  password: string;
  /** Nobody gets in before the address is confirmed. */
  confirmed: boolean;
  profile: Profile;
  linkedEmails: string[];
  unconfirmedEmails: string[];
}

const hashed = (id: string) => createHash('sha256').update(id).digest('hex');
const sameEmail = (one: string, other: string) => one.trim().toLowerCase() === other.trim().toLowerCase();

/** The customer accounts of the company. */
export class Accounts {
  #accounts: Account[] = people.map((person) => ({
    ...person,
    password: FIRST_PASSWORD,
    confirmed: true,
    profile: { ...person.profile },
    linkedEmails: [...person.linkedEmails],
    unconfirmedEmails: [...person.unconfirmedEmails],
  }));
  #nextId = 70020001;

  all(): readonly Account[] {
    return this.#accounts;
  }

  find(id: string): Account | undefined {
    return this.#accounts.find((account) => account.id === id);
  }

  findByEmail(email: string): Account | undefined {
    return this.#accounts.find(
      (account) =>
        sameEmail(account.email, email) || account.linkedEmails.some((linked) => sameEmail(linked, email)),
    );
  }

  /** A new account waits for its address to be confirmed. */
  signUp(email: string, password: string): Account {
    const account: Account = {
      id: String(this.#nextId++),
      email: email.trim(),
      strategy: 'auth0',
      about: 'Signed up just now',
      password,
      confirmed: false,
      profile: { ...emptyProfile },
      linkedEmails: [],
      unconfirmedEmails: [],
    };
    this.#accounts.push(account);
    return account;
  }

  confirmEmail(email: string): void {
    for (const account of this.#accounts) {
      if (sameEmail(account.email, email)) {
        account.confirmed = true;
      }
      if (account.unconfirmedEmails.some((waiting) => sameEmail(waiting, email))) {
        account.unconfirmedEmails = account.unconfirmedEmails.filter((waiting) => !sameEmail(waiting, email));
        account.linkedEmails.push(email);
      }
    }
  }

  remove(id: string): void {
    this.#accounts = this.#accounts.filter((account) => account.id !== id);
  }
}

/** The account as its owner's app reads it. */
export function accountRecord(account: Account) {
  const superAccountId = `S${account.id}`;
  return {
    accountId: account.id,
    hashedAccountId: hashed(account.id),
    superAccountId,
    hashedSuperAccountId: hashed(superAccountId),
    ...account.profile,
    birthdate: account.profile.birthdate && `${account.profile.birthdate}T00:00:00.000Z`,
    profilePicture: account.profile.name && portrait(account.id),
    email: account.email,
  };
}
