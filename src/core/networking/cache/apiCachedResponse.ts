import { isRecord } from '../../isRecord';

/** A reply as the cache keeps it. Times are unix seconds. */
export class APICachedResponse {
  constructor(
    readonly savedTimestamp: number,
    readonly expirationTimeStamp: number,
    readonly response: unknown,
  ) {}

  static fromStored(stored: unknown): APICachedResponse | undefined {
    const { savedTimestamp, expirationTimeStamp, response } = isRecord(stored) ? stored : {};
    return typeof savedTimestamp === 'number' && typeof expirationTimeStamp === 'number'
      ? new APICachedResponse(savedTimestamp, expirationTimeStamp, response)
      : undefined;
  }
}
