import { HotelSortModal } from '../hotels/results/SortModal';
import { hotelOpenSearch } from './hotelOpenSearch';
import { OpenResultsScreen } from './OpenResultsScreen';

export default function HotelOpenResultsScreen() {
  return <OpenResultsScreen openSearch={hotelOpenSearch} sortModal={HotelSortModal} />;
}
