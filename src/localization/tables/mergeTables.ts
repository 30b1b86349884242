type Table = Readonly<Record<string, string>>;
type KeysOfEach<T> = T extends unknown ? keyof T : never;

/**
 * One table of several; a later one's text is the one kept. Every start does this with a thousand texts: spread into
 * a literal, they would take many times as long.
 */
export function mergeTables<const Tables extends readonly Table[]>(
  ...tables: Tables
): Readonly<Record<KeysOfEach<Tables[number]>, string>> {
  return Object.assign({}, ...tables);
}
