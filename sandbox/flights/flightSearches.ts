/*
 * Keeps searches in memory under random ids, so that later calls can refer to the offers and
 * prices found.
 */
import { randomUUID } from 'node:crypto';
import type { Market } from './market';
import type { Offer, Trip } from './offers';

export interface FlightSearch {
  readonly id: string;
  readonly trip: Trip;
  readonly market: Market;
  /** The best first. */
  readonly offers: readonly Offer[];
  /** Milliseconds. */
  readonly madeAt: number;
}

const LIFETIME = 20 * 60 * 1000;
const KEPT_SEARCHES = 50;

/** Prices hold for a while; then the traveller has to search again. */
export class FlightSearches {
  #searches = new Map<string, FlightSearch>();

  add(search: Omit<FlightSearch, 'id' | 'madeAt'>): FlightSearch {
    const added = { ...search, id: randomUUID(), madeAt: Date.now() };
    this.#searches.set(added.id, added);
    // A Map lists its keys in the order they were added, so the first is the oldest. The 51st
    // search pushes it out.
    const [oldest] = this.#searches.keys();
    if (this.#searches.size > KEPT_SEARCHES) {
      this.#searches.delete(oldest);
    }
    return added;
  }

  find(id: string): FlightSearch | undefined {
    const search = this.#searches.get(id);
    // An expired search counts as unknown, though it stays in the map until newer ones push it
    // out.
    return search && Date.now() - search.madeAt < LIFETIME ? search : undefined;
  }
}
