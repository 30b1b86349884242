import { capitalize, capitalizeAllWords } from './capitalize';

test.each([
  ['', '', ''],
  ['élan vital', 'Élan vital', 'Élan Vital'],
  ['two  blanks', 'Two  blanks', 'Two  Blanks'],
])('capitalises "%s"', (text, first, all) => {
  expect(capitalize(text)).toBe(first);
  expect(capitalizeAllWords(text)).toBe(all);
});
