import { isObjectEmpty } from './isObjectEmpty';

test('only nothing and a record without fields are empty', () => {
  expect([undefined, null, {}, [], '', new Date(), { a: 1 }].map((value) => isObjectEmpty(value))).toEqual([
    true,
    true,
    true,
    false,
    false,
    false,
    false,
  ]);
});
