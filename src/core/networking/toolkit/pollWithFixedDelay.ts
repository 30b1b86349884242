import { wait } from './wait';

const UNLIMITED = -1;

/** Runs the task again and again until `stopPolling` holds for its result. A failing run ends the polling. */
export async function pollWithFixedDelay<T>({
  task,
  initialDelay = 0,
  delay = 2000,
  maxPolls = UNLIMITED,
  handlePolled,
  stopPolling,
}: {
  task: () => Promise<T>;
  initialDelay?: number;
  delay?: number;
  maxPolls?: number;
  handlePolled: (result: T) => void;
  stopPolling: (result: T) => boolean;
}): Promise<void> {
  await wait(initialDelay);
  for (let polls = 1; maxPolls === UNLIMITED || polls <= maxPolls; polls += 1) {
    const result = await task();
    handlePolled(result);
    if (stopPolling(result) || polls === maxPolls) {
      return;
    }
    await wait(delay);
  }
}
