/** A hotel of a result list with its stay and price; packages have a flight on top. */
export type HotelProduct = { id: number };

/** What a hotel or package search found. */
export type HotelProducts = { products: HotelProduct[] | null };
