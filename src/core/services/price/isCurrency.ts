/** Tells a code such as "EUR". With anything else no price can be written at all: it throws. */
export const isCurrency = (value: unknown): value is string =>
  typeof value === 'string' && /^[a-z]{3}$/i.test(value);
