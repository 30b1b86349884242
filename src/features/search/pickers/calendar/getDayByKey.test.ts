import { getDayByKey } from './getDayByKey';

test.each([
  ['ArrowLeft', '2027-02-28'],
  ['ArrowRight', '2027-03-02'],
  ['ArrowUp', '2027-02-22'],
  ['ArrowDown', '2027-03-08'],
  ['Home', '2027-03-01'],
  ['End', '2027-03-07'],
  ['PageUp', '2027-02-01'],
  ['PageDown', '2027-04-01'],
  ['Enter', undefined],
])('%s leads from Monday, 1 March to %s', (key, day) => expect(getDayByKey(key, '2027-03-01')).toBe(day));
