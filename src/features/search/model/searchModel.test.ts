/*
 * Checks the limits on travellers and rooms, the counting of infants, and the translation of rooms
 * and cabin classes into the forms that other systems expect. The cases are plain calls with rooms
 * built by their adults and the ages of their children, and none depends on another.
 */
import { getAviqorKeyFromFlightClass, getFlightClassFromAviqorKey } from './flightClassKeys';
import { aRoom } from './searchBuilders';
import { FlightClasses, TravellersType } from './searchVocabulary';
import { travellerHelper } from './travellerHelper';

// In the second row the rooms hold 2 + 4 = 6 travellers and 3 may still come. The last room may
// thus grow from 2 to 5 adults, or from 2 to 5 children. In the first row 15 may come, but limits
// for the single room hold the numbers at 8 and 5.
test.each([
  ['hotel', [aRoom(2, 5)], 15, 8, 5, true],
  ['dp', [aRoom(2), aRoom(2, 5, 6)], 3, 5, 5, true],
  ['dp', [aRoom(9)], 0, 9, 0, false],
] as const)('limits of a %s search', (product, rooms, remaining, adults, children, canAddRoom) => {
  const last = rooms[rooms.length - 1];
  expect(travellerHelper.getTotalNumberOfRemainingTravellersPerSearch(product, rooms)).toBe(remaining);
  expect(travellerHelper.getTotalNumberOfRemainingAdultsPerRoom(last, remaining)).toBe(adults);
  expect(travellerHelper.getTotalNumberOfAllowedChildrenPerRoom(last, remaining)).toBe(children);
  expect(travellerHelper.canMoreRoomsBeAdded(rooms.length, remaining)).toBe(canAddRoom);
});

test('six rooms are the most, however many travellers may still come', () => {
  expect([travellerHelper.canMoreRoomsBeAdded(5, 1), travellerHelper.canMoreRoomsBeAdded(6, 1)]).toEqual([
    true,
    false,
  ]);
});

test('a child without an age counts as an infant; only packages limit infants to adults', () => {
  // The missing age and the 1 count as infants, the 2 already as a child.
  const rooms = [aRoom(1, null, 1, 2)];
  expect(travellerHelper.getTotalInfantNumber(rooms)).toBe(2);
  expect(travellerHelper.getTotalChildrenNumber(rooms)).toBe(1);
  expect(travellerHelper.getAsTypesList(rooms)).toEqual([
    TravellersType.Adult,
    TravellersType.Child,
    TravellersType.Infant,
    TravellersType.Infant,
  ]);
  // Called without its object, so the method can't rely on this.
  const exceeds = travellerHelper.areThereMoreInfantsPerAdultsThanAllowed;
  // Infants are compared room by room: the first search has three adults for two infants, but its
  // second room has one adult for both. Two infants with two adults are still allowed.
  expect([
    exceeds('dp', [aRoom(2), ...rooms]),
    exceeds('hotel', rooms),
    exceeds('dp', [aRoom(2, 0, 0)]),
  ]).toEqual([true, false, false]);
});

test('rooms as the query of the hotel pages', () => {
  expect(travellerHelper.getRoomsQueryParameter([aRoom(2, 5, 1), aRoom(1)])).toBe(
    'rooms[0].adults=2&rooms[0].children=2&rooms[0].childrenAge[0]=5&rooms[0].childrenAge[1]=1&rooms[1].adults=1&rooms[1].children=0',
  );
});

test('cabin codes and the options of the class picker', () => {
  // Follows the order in which the classes are declared. Any class has no code in this direction,
  // while the way back takes both A and a missing code for it.
  expect(Object.values(FlightClasses).map(({ key }) => getAviqorKeyFromFlightClass(key))).toEqual([
    null,
    'Y',
    'P',
    'C',
    'F',
  ]);
  expect(['A', 'Y', 'P', 'C', 'F', undefined].map((code) => getFlightClassFromAviqorKey(code).key)).toEqual([
    'ANY_CLASS',
    'ECONOMY',
    'PREMIUM_ECONOMY',
    'BUSINESS',
    'FIRST_CLASS',
    'ANY_CLASS',
  ]);
});
