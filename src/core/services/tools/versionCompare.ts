import { atomicAction } from '../../di/atomicAction';

/** Digits, then at most one letter: 4.2b follows 4.2. */
const PART = /^(\d+)([A-Za-zαß]?)$/;

type Part = { number: number; letter: string };

const NO_PART: Part = { number: 0, letter: '' };

function parseVersion(version: string | undefined): Part[] | undefined {
  const parts = (version || '0').split('.').map((part) => PART.exec(part));
  const parsed = parts.flatMap((match) =>
    match ? [{ number: Number(match[1]), letter: match[2] ?? '' }] : [],
  );
  return parsed.length === parts.length ? parsed : undefined;
}

function isHigher(a: Part, b: Part): boolean {
  return a.number > b.number || (a.number === b.number && a.letter > b.letter);
}

/** 1 when a is the higher version, -1 when b is, 0 when they are equal; nothing when one is no version. */
export const versionCompare = atomicAction(function versionCompare(
  a?: string,
  b?: string,
): 1 | 0 | -1 | undefined {
  const [partsOfA, partsOfB] = [parseVersion(a), parseVersion(b)];
  if (!partsOfA || !partsOfB) {
    return undefined;
  }
  for (let position = 0; position < Math.max(partsOfA.length, partsOfB.length); position++) {
    const [partOfA = NO_PART, partOfB = NO_PART] = [partsOfA[position], partsOfB[position]];
    if (isHigher(partOfA, partOfB)) {
      return 1;
    }
    if (isHigher(partOfB, partOfA)) {
      return -1;
    }
  }
  return 0;
});
