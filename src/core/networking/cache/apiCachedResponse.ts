/** A reply as the cache keeps it. Times are unix seconds. */
export class APICachedResponse {
  constructor(
    readonly savedTimestamp: number,
    readonly expirationTimeStamp: number,
    readonly response: unknown,
  ) {}

  static fromStored(stored: unknown): APICachedResponse | undefined {
    if (
      typeof stored !== 'object' ||
      stored === null ||
      !('savedTimestamp' in stored && typeof stored.savedTimestamp === 'number') ||
      !('expirationTimeStamp' in stored && typeof stored.expirationTimeStamp === 'number')
    ) {
      return undefined;
    }
    const response = 'response' in stored ? stored.response : undefined;
    return new APICachedResponse(stored.savedTimestamp, stored.expirationTimeStamp, response);
  }
}
