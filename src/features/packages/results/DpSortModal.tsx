import { DpSortValue } from '../../../core/stores/searchDefaults';
import {
  getLocalisedHotelSortValuesMap,
  type LocalisedSortValues,
} from '../../hotels/results/hotelSortValues';
import { SortModal, type SortModalProps } from '../../hotels/results/SortModal';

const dpSortKeys = { [DpSortValue.DistanceAirport]: 'mobile_app.hdp.filters.sort.distance_airport' } as const;

/** What only packages can be sorted by comes last. */
export const getLocalisedDpSortValuesMap = (
  values: readonly DpSortValue[],
): LocalisedSortValues<DpSortValue> =>
  new Map([...getLocalisedHotelSortValuesMap(values), ...getLocalisedHotelSortValuesMap(values, dpSortKeys)]);

type DpSortModalProps = Omit<SortModalProps<DpSortValue>, 'values'> & {
  values: readonly DpSortValue[];
};

export function DpSortModal({ values, ...props }: DpSortModalProps) {
  return <SortModal {...props} values={getLocalisedDpSortValuesMap(values)} />;
}
