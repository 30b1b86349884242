import { randomUUID } from 'node:crypto';
import type { Market } from '../flights/market';
import type { Stay } from '../pages/stay';
import type { Hotel } from '../world/hotels';
import type { RoomRate } from './rooms';

/** What a hotel asked for a stay when somebody looked at its rooms. */
export interface Pricing {
  readonly id: string;
  readonly hotel: Hotel;
  readonly stay: Stay;
  readonly market: Market;
  readonly rates: readonly RoomRate[];
}

/** A room that somebody wants to book: what the checkout finds by the shopping id. */
export interface Selection extends Omit<Pricing, 'rates'> {
  readonly rate: RoomRate;
}

const KEPT = 500;

function keep<T extends { id: string }>(entries: Map<string, T>, entry: Omit<T, 'id'>): T {
  const kept = { ...entry, id: randomUUID() } as T;
  entries.set(kept.id, kept);
  const [oldest] = entries.keys();
  if (entries.size > KEPT) {
    entries.delete(oldest);
  }
  return kept;
}

export class HotelSales {
  #pricings = new Map<string, Pricing>();
  #selections = new Map<string, Selection>();
  /** How often a stay was priced: some hotels change their mind. */
  #looks = new Map<string, number>();

  /** How many looks came before this one. */
  look({ id }: Hotel, { from, to }: Stay): number {
    const key = [id, from, to].join();
    const before = this.#looks.get(key) ?? 0;
    this.#looks.set(key, before + 1);
    return before;
  }

  price(pricing: Omit<Pricing, 'id'>): Pricing {
    return keep(this.#pricings, pricing);
  }

  findPricing(id: string): Pricing | undefined {
    return this.#pricings.get(id);
  }

  select({ hotel, stay, market }: Pricing, rate: RoomRate): Selection {
    return keep(this.#selections, { hotel, stay, market, rate });
  }

  findSelection(id: string): Selection | undefined {
    return this.#selections.get(id);
  }
}
