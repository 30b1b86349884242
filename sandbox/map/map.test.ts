import { startSandbox } from '../server';
import { encodeTile, type Point, type Shape } from './vectorTile';

/** The fields of a protocol buffer, with whole numbers or bytes. */
function read(bytes: Uint8Array): [field: number, value: number | Uint8Array][] {
  const fields: [number, number | Uint8Array][] = [];
  let place = 0;
  const whole = () => {
    let [value, shift, byte] = [0, 0, 0x80];
    for (; byte & 0x80; shift += 7) {
      byte = bytes[place++];
      value |= (byte & 0x7f) << shift;
    }
    return value >>> 0;
  };
  while (place < bytes.length) {
    const tag = whole();
    const value = whole();
    fields.push([tag >>> 3, (tag & 7) === 2 ? bytes.subarray(place, place + value) : value]);
    place += (tag & 7) === 2 ? value : 0;
  }
  return fields;
}

const bytesOf = (bytes: Uint8Array, field: number) =>
  read(bytes).flatMap(([found, value]) => (found === field && typeof value !== 'number' ? [value] : []));
const textOf = (bytes: Uint8Array) => new TextDecoder().decode(bytes);

/** The first drawing commands of a feature: how many pieces it has. */
function countPieces(shape: Shape, points: readonly Point[]): number {
  const tile = encodeTile(new Map([['roads', [{ shape, points, properties: { kind: 'main' } }]]]));
  const [layer] = bytesOf(tile, 3);
  const [geometry] = layer ? bytesOf(bytesOf(layer, 2)[0], 4) : [];
  const MOVE_ONCE = 9;
  return [...(geometry ?? [])].filter((byte) => byte === MOVE_ONCE).length;
}

test.each<[string, Shape, Point[], number]>([
  [
    'a road that leaves the tile and comes back',
    'line',
    [
      [100, 100],
      [100, -900],
      [300, -900],
      [300, 100],
    ],
    2,
  ],
  [
    'a road that only passes by',
    'line',
    [
      [-900, -900],
      [5000, -900],
    ],
    0,
  ],
  [
    'a lake that reaches over the edge',
    'polygon',
    [
      [-900, 100],
      [200, 100],
      [200, 300],
      [-900, 300],
    ],
    1,
  ],
  ['a name beyond the edge', 'point', [[4097, 20]], 0],
])('%s is cut as it should', (_name, shape, points, pieces) => {
  expect(countPieces(shape, points)).toBe(pieces);
});

test('the style leads to tiles that hold what it draws', async () => {
  const sandbox = await startSandbox({ port: 0 });
  const ask = (address: string) => fetch(address.replace('https://', `${sandbox.address}/~/`));
  const style = await (await ask('https://maps.corvanta.example/styles/city/style.json')).json();
  const [tiles] = style.sources.city.tiles;
  // Palma, from the sea to the hills.
  const tile = await ask(tiles.replace('{z}', '10').replace('{x}', '519').replace('{y}', '389'));
  expect(tile.status).toBe(200);
  const layers = bytesOf(new Uint8Array(await tile.arrayBuffer()), 3).map((layer) =>
    textOf(bytesOf(layer, 1)[0]),
  );
  const drawn = style.layers.flatMap((layer: { 'source-layer'?: string }) => layer['source-layer'] ?? []);
  expect(layers).toEqual(expect.arrayContaining(['ground', 'sea', 'roads', 'places']));
  expect(layers.filter((layer) => !drawn.includes(layer))).toEqual([]);
  await sandbox.close();
});
