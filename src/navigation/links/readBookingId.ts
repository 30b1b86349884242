/** The number at the beginning of the text: links carry it in many forms. Without one there is no booking. */
export function readBookingId(text: unknown): number | undefined {
  const digits = /^\d+/.exec(String(text ?? ''))?.[0];
  return digits === undefined ? undefined : Number.parseInt(digits, 10);
}
