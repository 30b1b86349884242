/*
 * Counts the travellers in the rooms of a search and works out how many more the pickers may
 * offer. No state is kept: each result comes from the arguments and the limits below. Infants and
 * children share one list per room and are told apart by age alone, so the counts of both rest on
 * isChildInfant. The limits for a room also take the number of travellers still free in the whole
 * search, so that number has to be worked out first.
 */
import type { ChildTraveller, TravellersRoom } from './searchRecords';
import { SearchProductType, TravellersType } from './searchVocabulary';

const MAX_TRAVELLERS_PER_SEARCH = 9;
const MAX_TRAVELLERS_PER_HOTEL_SEARCH = 18;
const MAX_TRAVELLERS_PER_ROOM = 9;
const MAX_CHILDREN_PER_ROOM = 5;
const MAX_ROOMS = 6;
/**
 * An age of 1 makes an infant, an age of 2 a child.
 */
const FIRST_CHILD_AGE = 2;

type Children = readonly ChildTraveller[];
type Rooms = readonly TravellersRoom[];

const sumOf = (rooms: Rooms, count: (room: TravellersRoom) => number) =>
  rooms.reduce((sum, room) => sum + count(room), 0);

/**
 * Infants take a place too, as they are part of room.children.
 */
const getTotalInRoom = (room: TravellersRoom) => room.adultsNumber + room.children.length;

/** Counts the travellers of a search and holds the limits of the travellers pickers. */
export const travellerHelper = {
  MIN_NUMBER_OF_ADULTS_PER_ROOM: 1,
  MIN_NUMBER_OF_CHILDREN_PER_ROOM: 0,

  /** An age that is not chosen yet counts as an infant's. */
  isChildInfant: (child: ChildTraveller) => (child.age ?? 0) < FIRST_CHILD_AGE,
  isChildAgeNotSet: (child: ChildTraveller) => child.age === null || child.age === undefined,
  // The method can be handed over bare because it and its neighbours call each other through
  // travellerHelper, not through this.
  isSomeChildAgeNotSet: (children: Children = []) => children.some(travellerHelper.isChildAgeNotSet),
  isSomeChildAgeNotSetInAnyRoom: (rooms: Rooms): boolean =>
    rooms.some((room) => travellerHelper.isSomeChildAgeNotSet(room.children)),

  getInfantNumber: (children: Children = []) => children.filter(travellerHelper.isChildInfant).length,
  getTotalInfantNumber: (rooms: Rooms): number =>
    sumOf(rooms, (room) => travellerHelper.getInfantNumber(room.children)),
  // The exact rest of getInfantNumber: the ages null, 1 and 5 give two infants and one child.
  getChildrenNumber: (children: Children = []) =>
    children.filter((child) => !travellerHelper.isChildInfant(child)).length,
  getTotalChildrenNumber: (rooms: Rooms): number =>
    sumOf(rooms, (room) => travellerHelper.getChildrenNumber(room.children)),
  getTotalAdultsNumber: (rooms: Rooms = []) => sumOf(rooms, (room) => room.adultsNumber),
  getTotalNumber: (rooms: Rooms = []) => sumOf(rooms, getTotalInRoom),

  /** The travellers of the first room: adults, children, infants. */
  getAsTypesList(rooms: Rooms): TravellersType[] {
    const [room] = rooms;
    if (!room) {
      return [];
    }
    // Array(n) alone has only holes, so fill is what makes the entries. A negative or fractional
    // adultsNumber would throw a RangeError.
    return [
      ...Array<TravellersType>(room.adultsNumber).fill(TravellersType.Adult),
      ...Array<TravellersType>(travellerHelper.getChildrenNumber(room.children)).fill(TravellersType.Child),
      ...Array<TravellersType>(travellerHelper.getInfantNumber(room.children)).fill(TravellersType.Infant),
    ];
  },

  /** Only packages limit the infants of a room to its adults. */
  areThereMoreInfantsPerAdultsThanAllowed: (product: SearchProductType, rooms: Rooms): boolean =>
    product === SearchProductType.dp &&
    rooms.some((room) => travellerHelper.getInfantNumber(room.children) > room.adultsNumber),

  /** Below zero when the rooms already hold more than the product allows. */
  getTotalNumberOfRemainingTravellersPerSearch(product: SearchProductType, rooms: Rooms): number {
    // With ten travellers in the rooms, a hotel search has 8 left and a flight search -1.
    const limit =
      product === SearchProductType.hotel ? MAX_TRAVELLERS_PER_HOTEL_SEARCH : MAX_TRAVELLERS_PER_SEARCH;
    return limit - travellerHelper.getTotalNumber(rooms);
  },

  // The highest number of adults the room may have, not how many can be added. With 2 adults, 1
  // child and 4 places left in the search it is 2 + min(4, 6, 7) = 6.
  getTotalNumberOfRemainingAdultsPerRoom: (room: TravellersRoom, remainingInSearch: number) =>
    room.adultsNumber +
    Math.min(
      remainingInSearch,
      MAX_TRAVELLERS_PER_ROOM - getTotalInRoom(room),
      MAX_TRAVELLERS_PER_ROOM - room.adultsNumber,
    ),

  // Counts infants as well. With 2 adults, 3 children and 4 places left in the search it is 3 +
  // min(4, 4, 2) = 5.
  getTotalNumberOfAllowedChildrenPerRoom: (room: TravellersRoom, remainingInSearch: number) =>
    room.children.length +
    Math.min(
      remainingInSearch,
      MAX_TRAVELLERS_PER_ROOM - getTotalInRoom(room),
      MAX_CHILDREN_PER_ROOM - room.children.length,
    ),

  getTotalNumberOfRooms: (rooms: Rooms = []) => rooms.length,
  getRoomsNumber: (rooms: Rooms) => rooms.length,
  // With five rooms a sixth can follow, but no seventh, and a new room needs a free place for its
  // first adult.
  canMoreRoomsBeAdded: (numberOfRooms: number, remainingInSearch: number) =>
    numberOfRooms < MAX_ROOMS && remainingInSearch > 0,

  /** The query text of the company's hotel pages; nothing is escaped. */
  getRoomsQueryParameter: (rooms: Rooms, prefix = 'rooms'): string =>
    rooms.map((room, index) => travellerHelper.getRoomQueryParameter(room, prefix, index)).join('&'),

  // Two adults and a child of 5 in the first room give
  // rooms[0].adults=2&rooms[0].children=1&rooms[0].childrenAge[0]=5.
  getRoomQueryParameter(room: TravellersRoom, prefix = 'rooms', index = 0): string {
    const head = `${prefix}[${index}]`;
    return [
      `${head}.adults=${room.adultsNumber}`,
      `${head}.children=${room.children.length}`,
      ...room.children.map((child, position) => `${head}.childrenAge[${position}]=${child.age}`),
    ].join('&');
  },
};
