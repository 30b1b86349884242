import type { DpSearchPreferences } from '../search/model/searchRecords';

/** Before the first search the package results know only its rooms. */
export const isDpSearch = (preferences?: Partial<DpSearchPreferences>): preferences is DpSearchPreferences =>
  preferences?.regularDates !== undefined &&
  preferences.datesSelectionType !== undefined &&
  preferences.flightClass !== undefined;
