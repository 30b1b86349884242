/*
 * Checks the texts around a hotel price from plain inputs: what the price covers, its age, the tax
 * line and the countdown of a promotion. The first import is there for its side effects alone.
 */
import '../../../app/registrationRoot';
import { describeCountdown } from './describeCountdown';
import { getHotelCardPriceTexts } from './getHotelCardPriceTexts';
import { getCachedTime, getTaxesLabelsInformation } from './priceFooterTexts';

/**
 * These constants count seconds, as describeCountdown does; getCachedTime is tested in minutes.
 */
const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

// The second and third rows differ in isPerPerson and price: with it, the total names the people
// instead of the nights.
test.each([
  [{ price: '€450', nights: 3, rooms: 1, travellers: 2, isPerPerson: false }, '/night', '€450 total'],
  [
    { price: '€900', nights: 3, rooms: 2, travellers: 4, isPerPerson: false },
    'room/night',
    '€900 total, 2 rooms, 3 nights',
  ],
  [
    { price: '€600', nights: 3, rooms: 2, travellers: 4, isPerPerson: true },
    'room/person',
    '€600 total, 2 rooms, 4 people',
  ],
])('says what a price is for: %j', (stay, groupedPriceText, totalPriceDisplayText) => {
  expect(getHotelCardPriceTexts(stay)).toEqual({ groupedPriceText, totalPriceDisplayText });
});

// 59 is the last value before hours take over, and 1500 minutes, or 25 hours, drop the extra hour.
test.each([
  [0, undefined],
  [59, 'Price found 59m ago'],
  [180, 'Price found 3h ago'],
  [1500, 'Price found 1d ago'],
])('a price of %i minutes ago reads %p', (minutes, text) => expect(getCachedTime(minutes)).toBe(text));

test.each([
  ['Price found 3h ago', '€12', true, ['Taxes & fees incl.', undefined, true, true]],
  [undefined, '€12', false, [undefined, '+ €12 due later', true, false]],
  [undefined, undefined, false, [undefined, undefined, false, false]],
])('the line below a price: %p, %p, included %p', (cachedTime, taxes, areIncluded, expected) => {
  expect(getTaxesLabelsInformation(cachedTime, taxes, areIncluded)).toEqual(expected);
});

// Leftover seconds are cut off, not rounded: the 59 in the first row leave 09m. One second less
// than a day already counts as under 24 hours.
test.each([
  [2 * DAY + 5 * HOUR + 9 * MINUTE + 59, '2d:05h:09m', false],
  [40 * DAY, '40d:00h:00m', false],
  [DAY - 1, '0d:23h:59m', true],
  [0, '0d:00h:00m', true],
])('%i seconds before the end, a promotion shows %s', (seconds, timerLabel, isLessThanTwentyFourHours) => {
  expect(describeCountdown(seconds)).toEqual({ timerLabel, isLessThanTwentyFourHours });
});
