import { getLocalizedValueFor } from '../../localization/localize';
import { IllustratedMessage } from '../../ui/components/layout/IllustratedMessage';

/** Nothing can be saved as a favourite yet, so there is none to show. */
export default function FavouritesCitiesScreen() {
  return (
    <IllustratedMessage
      illustration="favouritesBedWithHeart"
      title={getLocalizedValueFor('mobile_app.favourites.no_favourites.title')}
      description={getLocalizedValueFor('mobile_app.favourites.no_favourites.description')}
    />
  );
}
