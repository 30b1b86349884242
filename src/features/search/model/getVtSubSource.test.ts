import { getVtSubSource } from './getVtSubSource';

const onTab = (index: number) => ({
  routes: [{ name: 'MainBottomTab', state: { index } }, { name: 'SearchScreen' }],
});

test.each([
  ['no code yet', 'hotel', undefined, 'HotelResults', 0, 'S01HPB30S03RR01'],
  ['the search screen', 'hotel', 'S14HPB30S03RR01', 'SearchScreen', 0, 'S01HPB30S03RR01'],
  ['the search screen over the favourites', 'hotel', 'S14HPB30S03RR01', 'SearchScreen', 1, 'S03FAB30S03RR01'],
  ['a code that a link brought', 'hotel', 'NEWSLETTER', 'SearchScreen', 1, 'NEWSLETTER'],
  ['a results screen', 'dp', 'NEWSLETTER', 'DpResults', 0, 'S07RRB30S07RR01'],
  ['results over the favourites', 'hotel', 'S01HPB30S03RR01', 'HotelResults', 1, 'S03FAB30S03RR02'],
  ['a product of web pages', 'holiday', 'S01HPB30S03RR01', 'SearchScreen', 0, undefined],
] as const)('%s', (_name, productType, vtSubSource, routeName, tab, expected) => {
  const navigationState = onTab(tab);
  expect(getVtSubSource({ searchMask: { vtSubSource }, productType, routeName, navigationState })).toBe(
    expected,
  );
});
