import { checkSearchMaskError } from './checkSearchMaskError';
import { aPlace } from './searchBuilders';

const rome = aPlace({ code: 'ROM' });
const withoutCode = aPlace({ code: '' });

test.each([
  ['flight', { origin: rome }, 'NoOriginOrDestinationSelected', 'error.no_origin_or_destination.body'],
  [
    'flight',
    { origin: rome, destination: withoutCode },
    'NoOriginOrDestinationSelected',
    'error.no_origin_or_destination.body',
  ],
  ['dp', {}, 'NoOriginOrDestinationSelected', 'pickers.origin'],
  ['dp', { origin: rome }, 'NoDestinationForHotelSelected', 'pickers.destination'],
  ['hotel', { origin: rome }, 'NoDestinationForHotelSelected', 'pickers.destination'],
] as const)('a %s search from %j lacks a place', (product, searchMask, type, key) => {
  expect(checkSearchMaskError(product, searchMask)).toEqual({ type, bodyKey: `mobile_app.search.${key}` });
});

test.each([
  ['flight', { origin: rome, destination: rome }],
  ['dp', { origin: rome, destination: rome }],
  ['hotel', { destination: rome }],
  ['holiday', {}],
] as const)('a %s search with all its places may start', (product, searchMask) => {
  expect(checkSearchMaskError(product, searchMask)).toBeNull();
});
