import type { HotelDetailRoom } from '../../hotelDetailRecords';

export enum RoomSelectionSectionType {
  /** Rates that house the travellers in as many rooms as they searched for. */
  Regular = 0,
  /** Rates with another number of rooms. */
  Alternative = 1,
}

export type RoomSelectionSection = { type: RoomSelectionSectionType; data: HotelDetailRoom[] };

export function getRoomSelectionSections(
  rooms: readonly HotelDetailRoom[] = [],
  searchedRooms: number,
): [regular: RoomSelectionSection, alternative: RoomSelectionSection] {
  const isRegular = ({ roomOptions }: HotelDetailRoom) => roomOptions[0].numberOfRooms === searchedRooms;
  return [
    { type: RoomSelectionSectionType.Regular, data: rooms.filter(isRegular) },
    { type: RoomSelectionSectionType.Alternative, data: rooms.filter((room) => !isRegular(room)) },
  ];
}
