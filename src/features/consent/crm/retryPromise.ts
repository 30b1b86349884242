import { wait } from '../../../core/networking/toolkit/wait';

/** Runs an operation until it succeeds, with a wait (in seconds) between the runs that doubles each time. */
export async function retryPromise<T>(
  operation: () => Promise<T>,
  delay = 1,
  remainingRetries = 3,
): Promise<T> {
  try {
    return await operation();
  } catch (error) {
    if (remainingRetries <= 0) {
      throw error;
    }
  }
  await wait(delay * 1000);
  return retryPromise(operation, delay * 2, remainingRetries - 1);
}
