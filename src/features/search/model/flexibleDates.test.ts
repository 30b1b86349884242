import { FlexibleDatesChipHelper } from './flexibleDatesChipHelper';
import { getFlexibleDatesDisplay } from './getFlexibleDatesDisplay';
import { LengthOfStay } from './searchVocabulary';

const { generateMultiSelectFlexibleDateState: tap, isChipDisabled } = FlexibleDatesChipHelper;

test.each([
  [[0], 4, [4]],
  [[4], 5, [4, 5]],
  [[4, 5], 3, [3, 4, 5]],
  [[4, 5], 7, [7]],
  [[4], 4, [4]],
  [[3, 4, 5], 4, [3, 4, 5]],
  [[3, 4, 5], 5, [3, 4]],
  [[3, 4, 5], 3, [4, 5]],
  [[3, 4], 0, [0]],
])('with the months %j a tap on %i gives %j', (selection, chip, expected) => {
  expect(tap(chip, selection)).toEqual(expected);
});

test('with three months chosen only those and any time can be tapped', () => {
  expect([0, 2, 3, 4, 5, 6].filter((chip) => isChipDisabled(chip, [3, 4, 5]))).toEqual([2, 6]);
});

describe('flexible dates in words', () => {
  afterEach(() => jest.useRealTimers());

  test.each([
    [new Date(2025, 2, 14), LengthOfStay.Weekend, [0], 'Weekend, Any time'],
    [new Date(2025, 2, 14), LengthOfStay.TwoThreeNights, [1, 2, 3], '2-3 nights, in Mar 25, Apr 25, May 25'],
    [new Date(2025, 10, 2), LengthOfStay.OneNight, [2, 3], '1 night, in Dec 25, Jan 26'],
    [new Date(2025, 0, 31), LengthOfStay.OneNight, [2], '1 night, in Feb 25'],
  ])('on %s', (now, lengthOfStay, monthsIndexSelection, text) => {
    jest.useFakeTimers({ now });
    expect(getFlexibleDatesDisplay({ lengthOfStay, monthsIndexSelection })).toBe(text);
  });
});
