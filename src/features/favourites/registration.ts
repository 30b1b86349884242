// Favourites offer no services to others yet.
export {};
