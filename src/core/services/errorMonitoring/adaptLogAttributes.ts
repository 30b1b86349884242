const TEXT_LENGTH = 25;

export type LogAttributes = Record<string, string | undefined>;

function adaptValue(value: unknown): string | undefined {
  return typeof value === 'string' ? value : JSON.stringify(value)?.slice(0, TEXT_LENGTH);
}

/**
 * Turns everything into texts, as the tracking services take them: texts stay whole, other values become the
 * beginning of their JSON text. Functions are left out, and so is what can't be converted.
 */
export function adaptLogAttributes(attributes: Readonly<Record<string, unknown>> = {}): LogAttributes {
  const adapted: LogAttributes = {};
  for (const [name, value] of Object.entries(attributes)) {
    if (typeof value === 'function') {
      continue;
    }
    try {
      adapted[name] = adaptValue(value);
    } catch {
      // A record that contains itself has no JSON text; the other attributes still help.
    }
  }
  return adapted;
}
