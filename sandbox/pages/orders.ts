import type { Bought } from './bought';

/** A trip that was bought on the brand's web site. */
export interface Order {
  readonly id: number;
  readonly bought: Bought;
  readonly firstName: string;
  readonly lastName: string;
  readonly email: string;
  /** Of the payment page it was bought on: whoever taps twice there pays once. */
  readonly attempt?: string;
  /** Of the signed-in traveller who bought it. */
  readonly accountId?: string;
}

const FIRST_ID = 9400001;

export class Orders {
  #orders: Order[] = [];

  add(order: Omit<Order, 'id'>): Order {
    const paid = order.attempt && this.#orders.find(({ attempt }) => attempt === order.attempt);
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
}
