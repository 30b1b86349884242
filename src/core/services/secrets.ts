const MASK = '***';
/**
 * Headers ("x-cv-kest-token", "x-cv-mpt"), options and fields whose value identifies or admits the traveller. Passports
 * and the saved companions are kept encrypted, so they stay out of reports as well.
 */
const SECRET_NAME =
  /^authorization$|^x-cv-mpt$|^mobile-key$|^apikey$|token$|password|^(?:travel)?document$|^travelBuddies$/i;
const MAY_HOLD_SECRET = /authorization|x-cv-mpt|mobile-key|apikey|token|password|document|travelBuddies/i;

function isEmpty(value: unknown): boolean {
  return value === undefined || value === null || value === '';
}

/** A request's body, for instance, is JSON text by the time that it is reported. */
function maskJsonText(text: string): string {
  if (!/^\s*[[{]/.test(text) || !MAY_HOLD_SECRET.test(text)) {
    return text;
  }
  try {
    const content: unknown = JSON.parse(text);
    const masked = maskSecrets(content);
    return masked === content ? text : JSON.stringify(masked);
  } catch {
    return text;
  }
}

function fieldsOf(value: object): [string, unknown][] {
  const fields = Object.entries(value);
  return value instanceof Error ? [['name', value.name], ['message', value.message], ...fields] : fields;
}

function maskObject(value: object, masked: Map<object, unknown>): unknown {
  // A reference back to a record that is being masked is left out.
  masked.set(value, undefined);
  const entries = fieldsOf(value).map(([name, content]): [string, unknown] => [
    name,
    !Array.isArray(value) && SECRET_NAME.test(name) && !isEmpty(content) ? MASK : mask(content, masked),
  ]);
  const isUnchanged = entries.every(([name, content]) => content === Reflect.get(value, name));
  let result: unknown = value;
  if (!isUnchanged) {
    result = Array.isArray(value) ? entries.map(([, content]) => content) : Object.fromEntries(entries);
  }
  masked.set(value, result);
  return result;
}

function mask(value: unknown, masked: Map<object, unknown>): unknown {
  if (typeof value === 'string') {
    return maskJsonText(value);
  }
  if (typeof value !== 'object' || value === null || ArrayBuffer.isView(value)) {
    return value;
  }
  return masked.has(value) ? masked.get(value) : maskObject(value, masked);
}

/**
 * Hides access tokens, keys, passwords and travel documents, at any depth, from what is about to be logged. The value itself is
 * never changed: records that hold a secret come back as copies, everything else as it is. The walk takes
 * time on large replies, so call it only when somebody listens.
 */
export function maskSecrets(value: Readonly<Record<string, unknown>>): Readonly<Record<string, unknown>>;
export function maskSecrets(value: unknown): unknown;
export function maskSecrets(value: unknown): unknown {
  return mask(value, new Map());
}
