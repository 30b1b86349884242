import type { TravellersRoom } from '../../model/searchRecords';

export const changeAdults = (room: TravellersRoom, step: number): TravellersRoom => ({
  ...room,
  adultsNumber: room.adultsNumber + step,
});

/** A new child has no age yet; the last one goes first. */
export const changeChildren = (room: TravellersRoom, step: number): TravellersRoom => ({
  ...room,
  children: step > 0 ? [...room.children, { age: null }] : room.children.slice(0, -1),
});

export const changeChildAge = (room: TravellersRoom, index: number, age: number): TravellersRoom => ({
  ...room,
  children: room.children.map((child, i) => (i === index ? { age } : child)),
});
