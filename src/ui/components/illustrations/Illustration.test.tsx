import { render } from '@testing-library/react-native';
import { Illustration } from './Illustration';

/** All properties of that name in the drawn tree. */
function collect(tree: unknown, name: string): unknown[] {
  if (tree === null || typeof tree !== 'object') {
    return [];
  }
  return Object.entries(tree).flatMap(([key, value]) => (key === name ? [value] : collect(value, name)));
}

test('two copies of a drawing paint with gradients of their own', async () => {
  const { toJSON } = await render(
    <>
      <Illustration name="noTrips" />
      <Illustration name="noTrips" />
    </>,
  );
  const gradients = collect(toJSON(), 'name');
  expect(gradients.length).toBeGreaterThan(0);
  expect(new Set(gradients).size).toBe(gradients.length);
  expect(collect(toJSON(), 'brushRef').sort()).toEqual(gradients.sort());
});
