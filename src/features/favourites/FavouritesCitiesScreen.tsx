import { getLocalizedValueFor } from '../../localization/localize';
import { ErrorScreen } from '../../ui/components/states/ErrorScreen';

/** Nothing can be saved as a favourite yet, so there is none to show. */
export default function FavouritesCitiesScreen() {
  return (
    <ErrorScreen
      image="favouritesBedWithHeart"
      title={getLocalizedValueFor('mobile_app.favourites.no_favourites.title')}
      body={getLocalizedValueFor('mobile_app.favourites.no_favourites.description')}
    />
  );
}
