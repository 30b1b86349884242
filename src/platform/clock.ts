/** The device's clock, in milliseconds since 1970. */
export const clock = { now: (): number => Date.now() };
