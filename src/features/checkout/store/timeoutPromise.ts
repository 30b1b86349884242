/** Fails once the time is over, whatever the operation does later. */
export function timeoutPromise<T>(operation: Promise<T>, milliseconds: number): Promise<T> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('timeout')), milliseconds);
    operation.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
