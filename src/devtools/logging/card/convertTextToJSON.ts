const INDENTATION = '  ';

/** Texts, of which the last may be cut, empty records and lists, and the marks between values. */
const PARTS = /"(?:[^"\\]|\\.)*(?:"|\\?$)|\{\}|\[\]|[{}[\],:]/g;

/**
 * Indents compact JSON as `JSON.stringify(…, null, 2)` does. The text may end anywhere: entries come cut to their
 * beginning. What isn't JSON stays as it is.
 */
export function convertTextToJSON(text: string | null): string {
  if (text === null || !/^[[{]/.test(text)) {
    return String(text);
  }
  let depth = 0;
  const newLine = () => `\n${INDENTATION.repeat(depth)}`;
  return text.replace(PARTS, (part, position) => {
    switch (part) {
      case '{':
      case '[':
        depth += 1;
        // At the very end it may as well be empty.
        return position + 1 < text.length ? part + newLine() : part;
      case '}':
      case ']':
        depth = Math.max(0, depth - 1);
        return newLine() + part;
      case ',':
        return part + newLine();
      case ':':
        return ': ';
      default:
        return part;
    }
  });
}
