import type { ChildTraveller } from './searchRecords';

const CHILD_AGE = 5;
const INFANT_AGE = 1;

/** Links tell how many children and infants travel, but no ages. */
export const toChildren = (children: number, infants: number): ChildTraveller[] => [
  ...Array.from({ length: children }, () => ({ age: CHILD_AGE })),
  ...Array.from({ length: infants }, () => ({ age: INFANT_AGE })),
];
