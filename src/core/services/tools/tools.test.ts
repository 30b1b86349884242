import { adaptSchemeForImageUrl } from './imageAddresses';
import { jwtTokenDecoder } from './jwtTokenDecoder';
import { chunks, filterAndMap } from './lists';
import { uuidGenerator } from './uuidGenerator';
import { versionCompare } from './versionCompare';

test.each([
  ['1.10', '1.9', 1],
  ['5.12.0', '5.9', 1],
  ['5', '5.0.1', -1],
  ['1.0', '1', 0],
  ['2.01', '2.1', 0],
  ['', '0.0', 0],
  [undefined, '1', -1],
  ['4.2b', '4.2', 1],
  ['1.2.3-beta', '1', undefined],
  ['1', '1..2', undefined],
])('version %s against %s', (a, b, expected) => expect(versionCompare(a, b)).toBe(expected));

test('decodes the claims of a token and refuses everything else', () => {
  const token = (payload: string) => `e30.${Buffer.from(payload).toString('base64url')}.signature`;
  expect(jwtTokenDecoder.decode(token('{"id":"a-1","name":"Zoë ✈"}'))).toEqual({ id: 'a-1', name: 'Zoë ✈' });
  for (const wrong of ['', 'e30', 'e30.%%%.x', token('no json'), token('null')]) {
    expect(() => jwtTokenDecoder.decode(wrong)).toThrow();
  }
});

test('identifiers are random and of version 4', () => {
  const ids = new Set(Array.from({ length: 50 }, () => uuidGenerator.generate()));
  expect(ids.size).toBe(50);
  for (const id of ids) {
    expect(id).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);
  }
});

test('lists are cut into pieces and mapped in part', () => {
  const twelve = Array.from({ length: 12 }, (_, position) => position);
  expect(chunks(twelve).map((piece) => piece.length)).toEqual([5, 5, 2]);
  expect(chunks(twelve, 3).flat()).toEqual(twelve);
  expect(chunks([])).toEqual([]);
  const isEven = (value: number) => value % 2 === 0;
  expect(filterAndMap([1, 2, 4], isEven, String)).toEqual(['2', '4']);
  expect(filterAndMap(undefined, isEven, String)).toEqual([]);
});

test('pictures are loaded over https', () => {
  const addresses = ['http://a.example/http://b', 'https://a.example/x', '//a.example/x'];
  expect(addresses.map(adaptSchemeForImageUrl)).toEqual([
    'https://a.example/http://b',
    'https://a.example/x',
    'https://a.example/x',
  ]);
});
