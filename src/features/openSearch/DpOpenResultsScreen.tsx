import { DpSortModal } from '../packages/results/DpSortModal';
import { dpOpenSearch } from './dpOpenSearch';
import { OpenResultsScreen } from './OpenResultsScreen';

export default function DpOpenResultsScreen() {
  return <OpenResultsScreen openSearch={dpOpenSearch} sortModal={DpSortModal} />;
}
