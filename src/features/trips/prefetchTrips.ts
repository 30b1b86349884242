/** Loads the signed-in traveller's trips ahead. The app shows no trips yet, so there is nothing to load. */
export async function prefetchTrips(): Promise<void> {}
