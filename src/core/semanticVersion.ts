const VERSION =
  /^v?(0|[1-9]\d*)\.(0|[1-9]\d*)\.(0|[1-9]\d*)(?:-([0-9A-Za-z-]+(?:\.[0-9A-Za-z-]+)*))?(?:\+[0-9A-Za-z-.]+)?$/;

type Identifier = string | number;

function parse(version: string): { release: number[]; preRelease: Identifier[] } {
  const match = VERSION.exec(version);
  if (!match) {
    throw new Error(`"${version}" is no semantic version`);
  }
  const identifiers = match[4]?.split('.') ?? [];
  return {
    release: match.slice(1, 4).map(Number),
    preRelease: identifiers.map((identifier) => (/^\d+$/.test(identifier) ? Number(identifier) : identifier)),
  };
}

/** Numbers come before words, and a shorter list before the longer one that starts like it. */
function isIdentifierLower(a: Identifier | undefined, b: Identifier | undefined): boolean {
  if (a === undefined || b === undefined) {
    return a === undefined;
  }
  return typeof a === typeof b ? a < b : typeof a === 'number';
}

/** Whether the first version precedes the second. Fails when one of them is no semantic version. */
export function isLowerVersion(a: string, b: string): boolean {
  const [first, second] = [parse(a), parse(b)];
  const position = first.release.findIndex((number, index) => number !== second.release[index]);
  if (position >= 0) {
    return first.release[position] < second.release[position];
  }
  if (first.preRelease.length === 0 || second.preRelease.length === 0) {
    return first.preRelease.length > second.preRelease.length;
  }
  const longest = Math.max(first.preRelease.length, second.preRelease.length);
  for (let index = 0; index < longest; index++) {
    if (first.preRelease[index] !== second.preRelease[index]) {
      return isIdentifierLower(first.preRelease[index], second.preRelease[index]);
    }
  }
  return false;
}
