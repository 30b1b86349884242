import { DpResultsChooseAccomodationHeader } from './DpResultsChooseAccomodationHeader';
import {
  DpResultsPreselectedFlightHeader,
  type DpResultsPreselectedFlightHeaderProps,
} from './DpResultsPreselectedFlightHeader';

/** The flight of all packages, then the way to their hotels. */
export const DpResultsListHeader = (props: DpResultsPreselectedFlightHeaderProps) => (
  <>
    <DpResultsPreselectedFlightHeader {...props} />
    <DpResultsChooseAccomodationHeader pagination={props.pagination} />
  </>
);
