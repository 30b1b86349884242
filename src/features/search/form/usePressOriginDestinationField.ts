import { SearchSelectorsNavigationHelper } from '../../../navigation/helpers/searchSelectorsNavigationHelper';
import { SearchProductType } from '../model/searchVocabulary';
import type { SearchRoutes } from '../routes';

/** What taps on the fields of places do. The error goes, since the traveller is about to mend it. */
export function usePressOriginDestinationField(
  productType: SearchProductType,
  setSearchMaskError: (error?: null) => void,
  onSearchLocationSave: SearchRoutes['OriginDestinationSelector']['onSearchLocationSave'],
) {
  const openPicker = (isSelectingOrigin: boolean, showSpecialDestinations: boolean) => {
    setSearchMaskError(null);
    SearchSelectorsNavigationHelper.navigateToOriginDestinationPickerScreen(
      productType,
      isSelectingOrigin,
      onSearchLocationSave,
      showSpecialDestinations,
    );
  };
  return {
    originPress: () => openPicker(true, false),
    destinationPress: () => openPicker(false, productType !== SearchProductType.flight),
  };
}
