import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { SearchLocation } from '../../search/model/searchRecords';
import { HintaroLocationType } from '../../search/places/hintaroVocabulary';
import { adaptAirportDetails } from './adaptAirportDetails';
import type { LocationDetailsQuery, LocationDetailsService } from './locationDetailsService';

export type AirportDetailsByCode = Readonly<Partial<Record<string, SearchLocation>>>;
export type GetAirportDetails = (query: LocationDetailsQuery) => Promise<AirportDetailsByCode | undefined>;

export async function _airportDetailsRepository(
  getLocationDetails: LocationDetailsService,
  query: LocationDetailsQuery,
): Promise<AirportDetailsByCode | undefined> {
  const items = await getLocationDetails(query);
  const airports = items?.filter(({ type }) => type === HintaroLocationType.Airport);
  return airports && Object.fromEntries(airports.map((item) => [item.code, adaptAirportDetails(item)]));
}

export const airportDetailsRepository: GetAirportDetails = withDependencies(
  _airportDetailsRepository,
  ServiceKeys.LocationDetailsService,
);

const _getAirportDetails = function getAirportDetails(
  findAirports: GetAirportDetails,
  query: LocationDetailsQuery,
) {
  return findAirports(query);
};

/** The airports of the codes, as far as they are known. Nothing when they can't be looked up. */
export const getAirportDetails: GetAirportDetails = withDependencies(
  atomicAction(_getAirportDetails),
  ServiceKeys.AirportDetailsRepository,
);
