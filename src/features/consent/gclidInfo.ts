/** The last ad click that led to the app. */
export type GclidInfo = {
  gclid: string;
  /** Unix seconds. */
  storedSince: number;
};
