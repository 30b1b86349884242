import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { DateToUnixConverter } from '../../../core/services/dates/dateToUnixConverter';
import { linkLookups } from '../../../navigation/links/linkLookups';
import type { SearchParametersRetriever } from '../model/defaultSearchParametersRetriever';
import { keepCalendarDay } from '../model/keepCalendarDay';
import type { HotelSearchPreferences, TravellersRoom, UnixSeconds } from '../model/searchRecords';
import { DatesSelectionType, SearchProductType } from '../model/searchVocabulary';
import { toChildren } from '../model/toChildren';
import type { travellerHelper } from '../model/travellerHelper';
import type {
  getBlacklistedLocationTypes,
  getSuggestedLocationsFromRepository,
} from '../places/getSuggestedLocationsFromRepository';
import type { setMainSearchPreferences } from './searchPreferencesActions';

/** The fields of a hotel search link, as it wrote them. */
export type HotelLinkQuery = Readonly<Record<string, unknown>>;

export const _adaptHotelSearchPreferencesFromQuery = async function adaptHotelSearchPreferencesFromQuery(
  dateConverter: Pick<DateToUnixConverter, 'convertFromFullDate'>,
  defaults: SearchParametersRetriever,
  travellers: typeof travellerHelper,
  getSuggestedLocations: typeof getSuggestedLocationsFromRepository,
  getExcludedTypes: typeof getBlacklistedLocationTypes,
  { destination, datefrom, dateto, ...counts }: HotelLinkQuery,
): Promise<HotelSearchPreferences> {
  const suggestions = await getSuggestedLocations({
    query: String(destination ?? ''),
    productType: SearchProductType.hotel,
    isSelectingOrigin: false,
    blacklistedLocationTypes: getExcludedTypes(false),
  });
  const toDay = (date: unknown): UnixSeconds | undefined => {
    const midnight = date ? dateConverter.convertFromFullDate(String(date)) : Number.NaN;
    return Number.isNaN(midnight) ? undefined : keepCalendarDay(midnight);
  };
  return {
    destinationCity: suggestions[0],
    regularDates: { departureDate: toDay(datefrom), returnDate: toDay(dateto) },
    datesSelectionType: DatesSelectionType.Calendar,
    flexibleDates: undefined,
    rooms: [readRoom(counts, travellers, defaults.getDefaultTravellers(SearchProductType.hotel)?.[0])],
    vtSubSource: defaults.getDefaultVtSubSource(SearchProductType.hotel) ?? '',
  };
};

/** The counts come from outside: whatever they say, the room holds no more than a traveller could choose. */
function readRoom(
  { adults, children, infants }: HotelLinkQuery,
  travellers: typeof travellerHelper,
  defaultRoom?: TravellersRoom,
): TravellersRoom {
  const empty: TravellersRoom = { adultsNumber: 0, children: [] };
  const remaining = travellers.getTotalNumberOfRemainingTravellersPerSearch(SearchProductType.hotel, [empty]);
  const adultsNumber = Math.min(
    readCount(adults) || (defaultRoom?.adultsNumber ?? travellers.MIN_NUMBER_OF_ADULTS_PER_ROOM),
    travellers.getTotalNumberOfRemainingAdultsPerRoom(empty, remaining),
  );
  const maxChildren = travellers.getTotalNumberOfAllowedChildrenPerRoom(
    { adultsNumber, children: [] },
    remaining,
  );
  const olderChildren = Math.min(readCount(children), maxChildren);
  const smallChildren = Math.min(readCount(infants), maxChildren - olderChildren);
  return { adultsNumber, children: toChildren(olderChildren, smallChildren) };
}

const readCount = (value: unknown): number => Math.max(0, Math.trunc(Number(value)) || 0);

export type AdaptHotelSearchPreferencesFromQuery = (
  query: HotelLinkQuery,
) => Promise<HotelSearchPreferences | undefined>;

/** The search of a hotel link; nothing when the link can't be read. */
export const adaptHotelSearchPreferencesFromQuery: AdaptHotelSearchPreferencesFromQuery = withDependencies(
  atomicAction(_adaptHotelSearchPreferencesFromQuery),
  ServiceKeys.DateToUnixConverter,
  ServiceKeys.SearchParametersRetriever,
  ServiceKeys.TravellerHelper,
  ServiceKeys.GetSuggestedLocationsFromRepository,
  ServiceKeys.GetBlacklistedLocationTypes,
);

export const _handleHotelSearchDeeplinkEventData = async function handleHotelSearchDeeplinkEventData(
  adaptFromQuery: AdaptHotelSearchPreferencesFromQuery,
  setSearchPreferences: typeof setMainSearchPreferences,
  query: HotelLinkQuery,
): Promise<void> {
  const isAwaited = linkLookups.join();
  // A link that names no place only leads to the form: the traveller's own search stays.
  const preferences = query.destination ? await adaptFromQuery(query) : undefined;
  if (preferences && isAwaited()) {
    setSearchPreferences(preferences, SearchProductType.hotel);
  }
};

export type HandleHotelSearchDeeplinkEventData = (query: HotelLinkQuery) => Promise<unknown>;

/** Fills the hotel search with that of a link. */
export const handleHotelSearchDeeplinkEventData: HandleHotelSearchDeeplinkEventData = withDependencies(
  atomicAction(_handleHotelSearchDeeplinkEventData),
  ServiceKeys.AdaptHotelSearchPreferencesFromQuery,
  ServiceKeys.SetMainSearchPreferences,
);
