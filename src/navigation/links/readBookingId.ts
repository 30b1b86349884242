/** The number at the beginning of the text: links carry it in many forms. Without one there is no booking. */
export function readBookingId(text: unknown): number | undefined {
  const id = Number.parseInt(/^\d+/.exec(String(text ?? ''))?.[0] ?? '', 10);
  return Number.isSafeInteger(id) ? id : undefined;
}
