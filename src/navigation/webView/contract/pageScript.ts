/** A script that keeps its names to itself. Phones want a value at its end that they can hand back. */
export function makePageScript(...parts: readonly string[]): string {
  return ['(function () {', ...parts.filter(Boolean), 'return true;', '})();'].join('\n');
}
