import { randomUUID } from 'node:crypto';
import { toEuroCents } from '../flights/market';
import type { Bought } from '../pages/bought';
import type { TravellerType } from '../world/travellers';
import { type Cart, flightPrice } from './cart';
import { farePrice } from './cartFares';

const CENTS = 100;
const KEPT_CARTS = 200;
const ages: readonly TravellerType[] = ['ADULT', 'CHILD', 'INFANT'];

export class Carts {
  #carts = new Map<string, Cart>();

  add(cart: Omit<Cart, 'id' | 'isQuoted'>): Cart {
    const travellers = [...cart.travellers].sort((one, other) => ages.indexOf(one) - ages.indexOf(other));
    const added = { ...cart, travellers, id: randomUUID(), isQuoted: false };
    this.#carts.set(added.id, added);
    const [oldest] = this.#carts.keys();
    if (this.#carts.size > KEPT_CARTS) {
      this.#carts.delete(oldest);
    }
    return added;
  }

  find(id: string | undefined): Cart | undefined {
    return this.#carts.get(id ?? '');
  }
}

/** Flight and fare for everybody, in the minor unit of the market. */
function totalOf(cart: Cart): number {
  const fare = cart.fare ? farePrice(cart, cart.fare.fare) : 0;
  return (flightPrice(cart) + fare) * cart.travellers.length;
}

/** The cart as something to pay. */
export function toBought(cart: Cart): Bought | undefined {
  const { flight, fare, market, stay } = cart;
  return flight
    ? {
        search: flight.search,
        offer: flight.offer,
        fareName: fare?.fare.name,
        checkedBags: fare?.fare.hasCheckedBag ? cart.travellers.length : 0,
        total: toEuroCents(market, totalOf(cart)) / CENTS,
      }
    : stay;
}
