import type { BookingHotelRoom } from '../bookingRecords';

type Rooms = Pick<BookingHotelRoom, 'display'>;

export const totalRooms = ({ display }: Rooms): number => display.length;
export const totalAdultsCount = ({ display }: Rooms): number =>
  display.reduce((sum, { adults }) => sum + adults, 0);
export const totalChildrenCount = ({ display }: Rooms): number =>
  display.reduce((sum, { children }) => sum + children, 0);
export const totalGuests = (room: Rooms): number => totalAdultsCount(room) + totalChildrenCount(room);
