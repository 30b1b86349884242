/**
 * Runs asynchronous operations one after the other, in the order of the calls. A failing one fails towards its
 * own caller only.
 */
export function createOperationQueue(): <T>(operation: () => Promise<T>) => Promise<T> {
  let last: Promise<unknown> = Promise.resolve();
  return (operation) => {
    const result = last.then(operation);
    last = result.catch(() => undefined);
    return result;
  };
}
