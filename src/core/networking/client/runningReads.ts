import { isCancelled } from './isCancelled';

/** By what they ask for. All clients share them, as they share the cache. */
const runningReads = new Map<string, Promise<unknown>>();

/** Lets others wait for a read whose reply will be kept. */
export function followRead(id: string, reply: Promise<unknown>): void {
  const forget = () => {
    if (runningReads.get(id) === reply) {
      runningReads.delete(id);
    }
  };
  runningReads.set(id, reply);
  reply.then(forget, forget);
}

/** Ends with the same read, where one is under way. It fails alike, but not when that one was only given up. */
export function endOfRunningRead(id: string): Promise<unknown> | undefined {
  return runningReads.get(id)?.catch((failure: unknown) => {
    if (!isCancelled(failure)) {
      throw failure;
    }
  });
}
