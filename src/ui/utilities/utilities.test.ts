import { AppUrlsFactory } from './appUrlsFactory';
import { areAllPropertiesFalsy } from './areAllPropertiesFalsy';
import { DurationFormatter } from './durationFormatter';

describe('AppUrlsFactory', () => {
  test.each([
    ['+49 30 901820', 'tel:+4930901820'],
    ['  ', ''],
    [undefined, undefined],
  ])('links the telephone number %p', (phone, link) => {
    expect(AppUrlsFactory.buildPhoneCallAction(phone)).toBe(link);
  });

  test.each([
    ['help@vantoro.example', 'mailto:help@vantoro.example'],
    ['', ''],
  ])('links the mail address %p', (email, link) => {
    expect(AppUrlsFactory.buildEmailAction(email)).toBe(link);
  });

  test.each([
    [{ lat: 39.5, lng: 2.6, platform: 'ios' }, 'https://maps.apple.com/?q=39.5,2.6&ll=39.5,2.6'],
    [
      { lat: 39.5, lng: 2.6, location: 'Hôtel & Spa', platform: 'android' },
      'https://maps.google.com/?q=H%C3%B4tel%20%26%20Spa&ll=39.5,2.6',
    ],
    [{ lat: 0, lng: 2.6 }, undefined],
  ])('links the place %p', (place, link) => {
    expect(AppUrlsFactory.buildMapsAction(place)).toBe(link);
  });
});

describe('DurationFormatter', () => {
  const day = 24 * 60 * 60;

  test.each([
    [day + 60 * 60 + 61, undefined, { days: 1, hours: 1, minutes: 1 }],
    [150, 'minutes' as const, { days: 0, hours: 2, minutes: 30 }],
    [31 * day, undefined, { days: 31, hours: 0, minutes: 0 }],
    [400 * day + 59, undefined, { days: 400, hours: 0, minutes: 0 }],
  ])('splits %p %p', (amount, unit, parts) => {
    expect(new DurationFormatter().getRemainingTime(amount, unit)).toEqual(parts);
  });
});

describe('areAllPropertiesFalsy', () => {
  test.each([
    [{}, true],
    [{ code: '', amount: 0, isActive: false, end: null }, true],
    [{ code: '', amount: 5 }, false],
  ])('of %p is %p', (record, result) => {
    expect(areAllPropertiesFalsy(record)).toBe(result);
  });
});
