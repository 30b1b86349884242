/** The screens of this feature by route name, with their parameters. */
export type FavouritesRoutes = {
  FavouritesCitiesScreen: undefined;
  FavouritesHotelsScreen: { internalCityId: number; cityName?: string };
};
