import { unixDateGenerator } from '../../../core/services/dates/dateServices';
import { defaultSearchParametersRetriever } from './defaultSearchParametersRetriever';
import { getSanitizedDepartureDate, getSanitizedReturnDate } from './sanitizedDates';
import type { SearchMask } from './searchRecords';
import type { NativeSearchProduct } from './searchVocabulary';

/** A search whose first day has passed gets the dates that the form would now show; any other stays the same record. */
export function replacePassedDates(productType: NativeSearchProduct, searchMask: SearchMask): SearchMask {
  const product = {
    productType,
    dateGenerator: unixDateGenerator,
    searchParametersRetriever: defaultSearchParametersRetriever,
  };
  const departureDate = getSanitizedDepartureDate({ ...product, departureDate: searchMask.departureDate });
  return departureDate === searchMask.departureDate
    ? searchMask
    : {
        ...searchMask,
        departureDate,
        returnDate: getSanitizedReturnDate({ ...product, departureDate, returnDate: searchMask.returnDate }),
      };
}
