import type { Account } from '../accounts';
import type { TripTraveller } from '../trips/bookedTrip';
import type { Language } from '../world/languages';
import type { Bought } from './bought';
import type { Site } from './site';

/** Who is told about a trip. */
export interface Contact {
  readonly firstName: string;
  readonly lastName: string;
  readonly email: string;
}

/** A trip that was bought in the app or on the brand's web site. */
export interface Order {
  readonly id: number;
  readonly bought: Bought;
  readonly contact: Contact;
  readonly travellers: readonly TripTraveller[];
  readonly language: Language;
  readonly currency: Site['currency'];
  /** Of the payment page, or the cart, it was bought with: whoever taps twice there pays once. */
  readonly attempt?: string;
  /** Of the signed-in traveller who bought it. */
  readonly accountId?: string;
}

const FIRST_ID = 9400001;

export class Orders {
  #orders: Order[] = [];

  add(order: Omit<Order, 'id'>): Order {
    const paid = this.findAttempt(order.attempt);
    if (paid) {
      return paid;
    }
    const added = { ...order, id: FIRST_ID + this.#orders.length };
    this.#orders.push(added);
    return added;
  }

  find(id: string): Order | undefined {
    return this.#orders.find((order) => String(order.id) === id);
  }

  findAttempt(attempt: string | undefined): Order | undefined {
    return attempt ? this.#orders.find((order) => order.attempt === attempt) : undefined;
  }

  /** Those that an account bought, and those bought signed out with one of its e-mail addresses. */
  of(account: Account): Order[] {
    return this.#orders.filter((order) => isOwnedBy(order, account));
  }
}

function isOwnedBy({ accountId, contact }: Order, account: Account): boolean {
  const emails = [account.email, ...account.linkedEmails].map((email) => email.toLowerCase());
  return accountId === undefined
    ? emails.includes(contact.email.trim().toLowerCase())
    : accountId === account.id;
}
