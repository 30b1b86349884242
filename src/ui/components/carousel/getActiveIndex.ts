/** The page next to a scroll offset. Before the first page, in an endless carousel, lies the last one. */
export function getActiveIndex(scrollX: number, itemWidth: number, numberOfItems: number): number {
  'worklet';
  const page = Math.round(scrollX / itemWidth) % numberOfItems;
  return page < 0 ? page + numberOfItems : page;
}
