import { retryWithCustomDelay } from '../../../core/networking/toolkit/retry';

/** Runs an operation until it succeeds, with a wait (in seconds) between the runs that doubles each time. */
export async function retryPromise<T>(
  operation: () => Promise<T>,
  delay = 1,
  remainingRetries = 3,
): Promise<T> {
  if (remainingRetries <= 0) {
    return operation();
  }
  const delays = Array.from({ length: remainingRetries }, (_, retry) => delay * 1000 * 2 ** retry);
  return retryWithCustomDelay({ task: operation, delays });
}
