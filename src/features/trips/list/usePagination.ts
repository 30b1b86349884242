import { useState } from 'react';

const DEFAULT_PAGE_SIZE = 5;

/**
 * Gives the pages shown so far as one list, whether there are more, what shows the next one, and what goes back to
 * the first. Other items by themselves don't take away the pages that the traveller has opened.
 */
export function usePagination<Item>(
  items: readonly Item[],
  pageSize = DEFAULT_PAGE_SIZE,
): [Item[], boolean, () => void, () => void] {
  const [pages, setPages] = useState(1);
  const count = pages * pageSize;
  return [
    items.slice(0, count),
    items.length > count,
    () => setPages((current) => current + 1),
    () => setPages(1),
  ];
}
