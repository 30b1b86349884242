/*
 * Connects a tile to its sizes, to tracking and to navigation. A press logs the click and then
 * opens the list of that city.
 */
import { useState } from 'react';
import { favouritesNavigationHelper } from '../../../navigation/helpers/favouritesNavigationHelper';
import { NavigationRouteNames } from '../../../navigation/routeNames';
import { type FavouriteCitySection, FavouriteEventTypes } from '../favouriteRecords';
import { favouriteTrackingHelper } from '../favouriteTrackingHelper';
import { FavouritesCitiesSectionsItem } from './FavouritesCitiesSectionsItem';
import { getFavouritesDynamicCardSizes } from './getFavouritesDynamicCardSizes';

export function FavouritesCitiesSectionsItemContainer({ section }: { section: FavouriteCitySection }) {
  // Passes the function itself, so React measures once when the tile mounts and not at each
  // render.
  const [{ height, marginHorizontal }] = useState(getFavouritesDynamicCardSizes);
  const open = () => {
    favouriteTrackingHelper.logFavouriteClicked(
      NavigationRouteNames.FavouritesCitiesScreen,
      FavouriteEventTypes.ClickOnCity,
    );
    // The id is the key of the favourites, which can be negative for a region, so it must go on
    // unchanged.
    favouritesNavigationHelper().navigateToFavouritesListScreen(section.id, section.name);
  };
  return (
    <FavouritesCitiesSectionsItem
      section={section}
      imageHeight={height}
      marginHorizontal={marginHorizontal}
      onSectionPress={open}
    />
  );
}
