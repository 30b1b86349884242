import { followDrag, getRealScrollY, HEADER_HEIGHT, toScrollY } from './pullDistance';

const atTop = { isScrolled: false, offsetY: 0 };

test.each([
  { distance: 50, state: atTop, pull: 50 },
  { distance: -50, state: atTop, pull: 0 },
  { distance: 900, state: atTop, pull: 144 },
  { distance: 80, state: { isScrolled: true, offsetY: 0 }, pull: 0 },
  // The strip rests open: the drag goes on from there.
  { distance: 20, state: { isScrolled: false, offsetY: HEADER_HEIGHT }, pull: 116 },
  { distance: -40, state: { isScrolled: true, offsetY: HEADER_HEIGHT }, pull: 56 },
])('a drag of $distance pulls by $pull', ({ distance, state, pull }) => {
  expect(followDrag(distance, state).pull).toBe(pull);
});

test('a drag that scrolls to the top first pulls with the rest of its way', () => {
  let offsetY = 0;
  const pulls = [30, 60, 70, 100].map((distance) => {
    const next = followDrag(distance, { isScrolled: distance <= 60, offsetY });
    offsetY = next.offsetY;
    return next.pull;
  });
  expect(pulls).toEqual([0, 0, 10, 40]);
});

test.each([
  { offset: -30, pull: 0, isScrolled: false },
  { offset: 0, pull: 0, isScrolled: false },
  { offset: 5, pull: 0, isScrolled: true },
  { offset: 90, pull: 96, isScrolled: false },
  { offset: 100, pull: 96, isScrolled: true },
])('an offset of $offset under a pull of $pull', ({ offset, pull, isScrolled }) => {
  expect(getRealScrollY(toScrollY(offset), pull) > 0).toBe(isScrolled);
});
