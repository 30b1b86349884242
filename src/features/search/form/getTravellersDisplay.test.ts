import { aRoom } from '../model/searchBuilders';
import { getTravellersDisplay } from './getTravellersDisplay';

test.each([
  ['flight', [aRoom(1)], '1 Adult'],
  ['flight', [aRoom(2, 5), aRoom(1)], '2 Adults, 1 Child'],
  ['flight', [aRoom(1, 5, 1)], '1 Adult, 2 Children'],
  ['hotel', [aRoom(1)], '1 traveller, 1 room'],
  ['dp', [aRoom(2), aRoom(1, 1)], '4 travellers, 2 rooms'],
  ['hotel', [], undefined],
  ['hotel', undefined, undefined],
] as const)('%s with %j', (product, rooms, text) => {
  expect(getTravellersDisplay(product, rooms)).toBe(text);
});
