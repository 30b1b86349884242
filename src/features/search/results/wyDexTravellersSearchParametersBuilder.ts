import type { TravellersRoom } from '../model/searchRecords';

/** The rooms in the query of the hotel and package back end: "adults=2;1&ages=4,7;". */
export function wyDexTravellersSearchParametersBuilder(rooms: readonly TravellersRoom[] = []): string {
  const adults = `adults=${rooms.map(({ adultsNumber }) => adultsNumber).join(';')}`;
  if (!rooms.some(({ children }) => children.length > 0)) {
    return adults;
  }
  const ages = rooms.map(({ children }) => children.map(({ age }) => age).join(','));
  return `${adults}&ages=${ages.join(';')}`;
}
