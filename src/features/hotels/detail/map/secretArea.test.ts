import { adjustPosition, getRadiusInPixels } from './secretArea';

test.each([
  [41.3851, 41.3847149],
  [2.1734, 2.1730266],
  [48.8566, 48.8574566],
  [-3.7038, -3.7032962],
  [41, 40.9998],
])('%d moves to %d', (coordinate, moved) => {
  expect(adjustPosition(coordinate)).toBeCloseTo(moved, 10);
});

test('the circle covers half a kilometre', () => {
  expect(getRadiusInPixels({ latitude: 40, longitude: 0 }, 500)).toBeCloseTo(8702.7, 1);
});
