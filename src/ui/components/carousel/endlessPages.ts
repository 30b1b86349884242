/** How many items stand before the first and after the last one once more, so that a swipe can go on. */
const numberOfDuplicatedItems = 1;

export type Pages<T> = {
  data: readonly T[];
  /** The position of the first item itself. */
  firstPosition: number;
};

export function getPages<T>(items: readonly T[], isEndless: boolean): Pages<T> {
  return isEndless && items.length > 1
    ? {
        data: [
          ...items.slice(-numberOfDuplicatedItems),
          ...items,
          ...items.slice(0, numberOfDuplicatedItems),
        ],
        firstPosition: numberOfDuplicatedItems,
      }
    : { data: items, firstPosition: 0 };
}

/** The item that a position shows. */
export function toItemIndex(position: number, firstPosition: number, numberOfItems: number): number {
  return (position - firstPosition + numberOfItems) % numberOfItems;
}
