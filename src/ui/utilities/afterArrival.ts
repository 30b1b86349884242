/** About as long as a screen takes to come in. */
const ARRIVAL_MS = 300;

/** Does once a screen has come in what its first picture need not wait for. Returns a function that calls it off. */
export function afterArrival(work: () => void): () => void {
  const timer = setTimeout(work, ARRIVAL_MS);
  return () => clearTimeout(timer);
}
