export interface Progress {
  readonly id: number;
  readonly isReady: boolean;
  /** How much of everything has been looked through. */
  readonly share: number;
}

interface LiveSearch {
  readonly id: number;
  readonly madeAt: number;
  polls: number;
}

/** How often a new search answers that it is still running. */
const POLLS_TO_WAIT = 2;
const LIFETIME = 20 * 60 * 1000;
const KEPT = 200;
const FIRST_ID = 7_310_000;

/**
 * A search collects its prices for a while and then has them at hand. Callers send no id: the same place, days and
 * travellers are the same search, in whatever order and with whatever filters.
 */
export class LiveSearches {
  #searches = new Map<string, LiveSearch>();
  #made = 0;

  find(key: string): Progress {
    const { id, polls } = this.#begin(key);
    return { id, isReady: polls > POLLS_TO_WAIT, share: Math.min(1, (polls + 1) / (POLLS_TO_WAIT + 2)) };
  }

  poll(key: string): Progress {
    this.#begin(key).polls += 1;
    return this.find(key);
  }

  #begin(key: string): LiveSearch {
    const known = this.#searches.get(key);
    if (known && Date.now() - known.madeAt < LIFETIME) {
      return known;
    }
    this.#made += 1;
    const search = { id: FIRST_ID + this.#made, madeAt: Date.now(), polls: 0 };
    this.#searches.delete(key);
    this.#searches.set(key, search);
    const [oldest] = this.#searches.keys();
    if (this.#searches.size > KEPT) {
      this.#searches.delete(oldest);
    }
    return search;
  }
}
