/** The phone's own question for stars. */
export type StoreReview = {
  /**
   * Tells whether the question could be asked. Whether the phone really showed it, which it does a few times a year
   * at most, it keeps to itself.
   */
  request(): Promise<boolean>;
};

/** Browsers have none. */
export const storeReview: StoreReview = { request: async () => false };
