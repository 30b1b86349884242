import { drawFlag } from './flag';

// A browser shows nothing at all of a drawing with one name that it doesn't know.
test.each(['PT', 'cn', 'HR'])('the flag of %s uses no names that its drawing leaves undeclared', (code) => {
  const drawing = drawFlag(code, { width: 160, height: 120 });
  expect(drawing).toContain(' href="#');
  expect(drawing).not.toMatch(/ (?!xml:)\w+:\w+="/);
});
