import type { PropsWithChildren } from 'react';
import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { dpMapStore } from '../../packages/dpMapStore';
import type { SetDpSearchPreferences } from '../../packages/setDpMapSearchPreferences';
import type { setMainSearchPreferences } from '../actions/searchPreferencesActions';
import { buildSearchPreferences } from '../model/buildSearchPreferences';
import { getSanitizedDpSearchPreferences } from '../model/getSanitizedDpSearchPreferences';
import type { DpSearchPreferences } from '../model/searchRecords';
import { SearchProductType } from '../model/searchVocabulary';
import { SearchEditableHeader } from './SearchEditableHeader';
import { useSearchOfResults } from './useSearchOfResults';

export const _onDpMapSetSearchPreferences = function onDpMapSetSearchPreferences(
  setMapPreferences: SetDpSearchPreferences,
  setResultsPreferences: SetDpSearchPreferences,
  setFormPreferences: typeof setMainSearchPreferences,
  searchPreferences: DpSearchPreferences,
): void {
  setMapPreferences(searchPreferences);
  setResultsPreferences(searchPreferences);
  setFormPreferences(searchPreferences, SearchProductType.dp);
};

/** Applies a search changed on the package map: to the map, to the results below it and to the search form. */
export const onDpMapSetSearchPreferences = withDependencies(
  atomicAction(_onDpMapSetSearchPreferences),
  ServiceKeys.SetDpMapSearchPreferences,
  ServiceKeys.OnRegularDpSetSearchPreferences,
  ServiceKeys.SetMainSearchPreferences,
);

/** The header of the package map, which is its child. */
export function DpMapSearchEditableHeaderContainer({ children }: PropsWithChildren) {
  return (
    <SearchEditableHeader
      {...useSearchOfResults(dpMapStore, getSanitizedDpSearchPreferences)}
      productType={SearchProductType.dp}
      setSearchMask={(searchMask) =>
        onDpMapSetSearchPreferences(buildSearchPreferences(SearchProductType.dp, searchMask))
      }
    >
      {children}
    </SearchEditableHeader>
  );
}
