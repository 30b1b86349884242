/**
 * What the journeys meet depends on the day: its weekday, its flights and their prices. `ON_DAY=2027-03-04T08:00Z` plays
 * them on another one, in the browser and in the sandbox. It must lie ahead: cookies of the past have expired.
 */
const { ON_DAY } = process.env;
if (ON_DAY) {
  // The test runner hands it to its workers.
  process.env.CLOCK_AHEAD ??= String(Date.parse(ON_DAY) - Date.now());
}
export const clockAhead = Number(process.env.CLOCK_AHEAD ?? 0);

/** Runs in pages, too, so it uses nothing from outside. */
export function putClockAhead(milliseconds: number): void {
  const RealDate = Date;
  const now = () => RealDate.now() + milliseconds;
  globalThis.Date = new Proxy(RealDate, {
    apply: () => new RealDate(now()).toString(),
    construct: (target, args, newTarget) =>
      Reflect.construct(target, args.length > 0 ? args : [now()], newTarget),
    get: (target, key) => (key === 'now' ? now : Reflect.get(target, key)),
  });
}
