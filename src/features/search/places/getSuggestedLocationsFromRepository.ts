import { isRecord } from '../../../core/isRecord';
import { NetworkingClientErrorCodes } from '../../../core/networking/client/networkingClientErrorCodes';
import type { SearchLocation } from '../model/searchRecords';
import { SearchLocationType } from '../model/searchVocabulary';
import { adaptHintaroAirportsResponse, adaptHintaroDestinationsResponse } from './hintaroAdapters';
import { hintaroService, type LocationQuery } from './hintaroService';
import { shouldUseHintaroAirportsEndpoint } from './hintaroVocabulary';

export type SuggestionQuery = LocationQuery & { blacklistedLocationTypes: readonly SearchLocationType[] };

/** The places that a typed text may mean, in the order of the service. */
export async function getSuggestedLocationsFromRepository(
  { blacklistedLocationTypes, ...locationQuery }: SuggestionQuery,
  service: (locationQuery: LocationQuery) => Promise<unknown> = hintaroService,
  adaptAirports = adaptHintaroAirportsResponse,
  adaptDestinations = adaptHintaroDestinationsResponse,
): Promise<SearchLocation[]> {
  const reply = await service(locationQuery);
  // The login page of a Wi-Fi doesn't say that there is no such place.
  if (!isRecord(reply)) {
    throw NetworkingClientErrorCodes.ResponseNotValid;
  }
  const { productType, isSelectingOrigin } = locationQuery;
  const adapt = shouldUseHintaroAirportsEndpoint(productType, isSelectingOrigin)
    ? adaptAirports
    : adaptDestinations;
  return adapt(reply, productType, isSelectingOrigin).filter(
    ({ type }) => !blacklistedLocationTypes.includes(type),
  );
}

/** The tour planner knows no tags. */
export const getBlacklistedLocationTypes = (isForTourPlanner: boolean): SearchLocationType[] =>
  isForTourPlanner ? [SearchLocationType.Tag] : [];
