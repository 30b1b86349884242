import { type SearchMaskError, SearchMaskErrorType } from './searchMaskError';
import type { SearchLocation, SearchMask } from './searchRecords';
import { SearchProductType } from './searchVocabulary';

type SearchMaskSanityCheck = {
  product: SearchProductType;
  isValid: (searchMask: SearchMask) => boolean;
  error: SearchMaskError;
};

const isPresent = (location?: SearchLocation) => Boolean(location?.code);

/** Asked from the top; the first one that fails is told. Products of web pages need nothing. */
const sanityChecks: readonly SearchMaskSanityCheck[] = [
  {
    product: SearchProductType.flight,
    isValid: ({ origin, destination }) => isPresent(origin) && isPresent(destination),
    error: {
      bodyKey: 'mobile_app.search.error.no_origin_or_destination.body',
      type: SearchMaskErrorType.NoOriginOrDestinationSelected,
    },
  },
  {
    product: SearchProductType.dp,
    isValid: ({ origin }) => isPresent(origin),
    error: {
      bodyKey: 'mobile_app.search.pickers.origin',
      type: SearchMaskErrorType.NoOriginOrDestinationSelected,
    },
  },
  {
    product: SearchProductType.dp,
    isValid: ({ destination }) => isPresent(destination),
    error: {
      bodyKey: 'mobile_app.search.pickers.destination',
      type: SearchMaskErrorType.NoDestinationForDPSelected,
    },
  },
  {
    product: SearchProductType.hotel,
    isValid: ({ destination }) => isPresent(destination),
    error: {
      bodyKey: 'mobile_app.search.pickers.destination',
      type: SearchMaskErrorType.NoDestinationForHotelSelected,
    },
  },
];

/** What a search lacks before it can start. */
export function checkSearchMaskError(
  productType: SearchProductType,
  searchMask: SearchMask,
): SearchMaskError | null {
  const failed = sanityChecks.find(({ product, isValid }) => product === productType && !isValid(searchMask));
  return failed?.error ?? null;
}
