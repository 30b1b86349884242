import { chooseThumb, moveByStops, moveThumb, toPosition, toValue } from './sliderScale';

const budget = { min: 124, max: 523, step: 10 };
const times = { min: 375, max: 1360, step: 5 };

test.each([
  { position: -0.2, value: 124 },
  { position: 0, value: 124 },
  { position: 0.01, value: 130 },
  { position: 0.5, value: 320 },
  { position: 0.994, value: 520 },
  { position: 1, value: 523 },
  { position: 1.3, value: 523 },
])('a thumb at $position of the track stands for $value', ({ position, value }) => {
  expect(moveThumb(budget, [300], 0, toValue(budget, position))).toEqual([value]);
});

test('steps lead over every stop to both exact ends', () => {
  const walk = (from: number, stops: number) => moveByStops(budget, from, stops);
  expect([walk(124, 1), walk(130, 1), walk(510, 1), walk(520, 1), walk(523, 1)]).toEqual([
    130, 140, 520, 523, 523,
  ]);
  expect([walk(523, -1), walk(130, -1), walk(124, -1), walk(300, -Infinity)]).toEqual([520, 124, 124, 124]);
});

test('thumbs keep a stop between them', () => {
  expect(moveThumb(times, [600, 780], 0, 1000)).toEqual([775, 780]);
  expect(moveThumb(times, [600, 780], 1, 0)).toEqual([600, 605]);
});

test('of two thumbs at the same end the one with room is taken', () => {
  const choose = (values: number[], touch: number, direction: number) =>
    chooseThumb(times, values, touch, direction, 0.08);
  expect([choose([375, 1360], 0.4, 1), choose([375, 1360], 0.6, -1)]).toEqual([0, 1]);
  expect([choose([1355, 1360], 1, -1), choose([375, 380], 0, 1)]).toEqual([0, 1]);
});

test('a range without extent has its thumbs at its ends', () => {
  const scale = { min: 0, max: 0, step: 1 };
  expect([toPosition(scale, 0, false), toPosition(scale, 0, true)]).toEqual([0, 1]);
  expect(moveThumb(scale, [0], 0, toValue(scale, 0.5))).toEqual([0]);
});
