/**
 * Runs asynchronous operations one after the other, in the order of the calls. A failing one fails towards its
 * own caller only.
 */
export function createOperationQueue() {
  let last: Promise<unknown> = Promise.resolve();
  function inOrder<T>(operation: () => Promise<T>): Promise<T> {
    const result = last.then(operation);
    last = result.catch(() => undefined);
    return result;
  }
  /** For an operation that waits for those before it, while nobody has to wait for it. */
  const beside = <T>(operation: () => Promise<T>): Promise<T> => last.then(operation);
  return Object.assign(inOrder, { beside });
}
