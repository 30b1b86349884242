import { SearchSelectorsNavigationHelper } from '../../../navigation/helpers/searchSelectorsNavigationHelper';
import { canHandleMultiRooms } from '../model/canHandleMultiRooms';
import type { SearchMask, TravellersRoom } from '../model/searchRecords';
import { SearchProductType } from '../model/searchVocabulary';

const MAX_FLIGHT_TRAVELLERS = 9;
const MAX_HDP_TRAVELLERS = 5;

type Options = Pick<SearchMask, 'travellers' | 'datesSelectionType' | 'vtSubSource'> & {
  productType: SearchProductType;
  maxFlightTravellers?: number;
  maxHDPTravellers?: number;
  onUpdateTravellers: (travellers: TravellersRoom[], vtSubSource?: string) => void;
};

/** Gives the action that opens the travellers picker of the product. */
export function useNavigationToTravellersPicker({
  productType,
  travellers,
  datesSelectionType,
  vtSubSource,
  maxFlightTravellers = MAX_FLIGHT_TRAVELLERS,
  maxHDPTravellers = MAX_HDP_TRAVELLERS,
  onUpdateTravellers,
}: Options): () => void {
  return () => {
    if (canHandleMultiRooms(productType)) {
      SearchSelectorsNavigationHelper.navigateToTravellersRoomsPickerScreen(
        productType,
        vtSubSource,
        travellers,
        datesSelectionType,
        onUpdateTravellers,
      );
      return;
    }
    SearchSelectorsNavigationHelper.navigateToTravellersPickerScreen(
      travellers,
      productType === SearchProductType.flight ? maxFlightTravellers : maxHDPTravellers,
      vtSubSource,
      onUpdateTravellers,
    );
  };
}
