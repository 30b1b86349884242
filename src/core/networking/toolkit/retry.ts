import { wait } from './wait';

type Task<T> = () => Promise<T>;

const DEFAULT_DELAY = 1000;

/** A reply that isn't OK is worth another try, unless its status is excluded or none is left. */
function isAccepted(
  remainingRetries: number,
  result: unknown,
  excludedStatusCodes: readonly number[],
): boolean {
  const isRefused = result instanceof Response && !result.ok && !excludedStatusCodes.includes(result.status);
  return !isRefused || remainingRetries <= 0;
}

/** Runs the task until it succeeds, with one more run after each of the delays (in milliseconds). */
export async function retryWithCustomDelay<T>({
  task,
  delays = [],
  excludedStatusCodes = [],
}: {
  task: Task<T>;
  delays?: readonly number[];
  excludedStatusCodes?: readonly number[];
}): Promise<T> {
  const waits = delays.length > 0 ? delays : [DEFAULT_DELAY];
  for (const [index, delay] of waits.entries()) {
    try {
      const result = await task();
      if (isAccepted(waits.length - index, result, excludedStatusCodes)) {
        return result;
      }
    } catch {
      // The next run may succeed; the failure of the last one reaches the caller.
    }
    await wait(delay);
  }
  return task();
}

export async function retryWithFixedDelay<T>({
  task,
  maxRetries = 1,
  retryDelay = DEFAULT_DELAY,
  excludedStatusCodes,
}: {
  task: Task<T>;
  maxRetries?: number;
  retryDelay?: number;
  excludedStatusCodes?: readonly number[];
}): Promise<T> {
  if (maxRetries <= 0) {
    return task();
  }
  const delays = Array.from({ length: maxRetries }, () => retryDelay);
  return retryWithCustomDelay({ task, delays, excludedStatusCodes });
}
