const MODULE = '@shopify/flash-list/dist/recyclerview/utils/measureLayout';

/**
 * A `FlashList` draws what its measures say is in view, and without a phone it measures nothing:
 *
 * jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () =>
 *   jest.requireActual('…/testing/measuredLists').measureLists({ screen: 800, item: 160 }),
 * );
 */
export function measureLists({ screen, item }: { screen: number; item: number }) {
  const layout = (height: number) => () => ({ x: 0, y: 0, width: 390, height });
  return {
    ...jest.requireActual(MODULE),
    measureParentSize: layout(screen),
    measureFirstChildLayout: layout(screen),
    measureItemLayout: layout(item),
  };
}
