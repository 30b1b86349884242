import { atomicAction } from '../../../core/di/atomicAction';
import {
  type AdaptPlaceImageToTargetSize,
  adaptPlaceImageToTargetSize,
} from '../../../core/networking/images/adaptPlaceImageToTargetSize';
import {
  type GetPlaceImagesByPlaceIds,
  getPlaceImagesByPlaceIds,
} from '../../../core/networking/images/getPlaceImagesByPlaceIds';
import { type PlaceId, PlaceIdType, type PlaceImage } from '../../../core/networking/images/placeImage';
import {
  type ErrorMonitoring,
  ErrorMonitoringApi,
} from '../../../core/services/errorMonitoring/errorMonitoringApi';
import { uuidGenerator } from '../../../core/services/tools/uuidGenerator';
import { recentSearchesStore } from '../../../core/stores/recentSearchesStore';
import type { RecentSearch } from '../model/recentSearch';
import type { SearchLocation, SearchMask } from '../model/searchRecords';
import { DatesSelectionType, SearchLocationType, SearchProductType } from '../model/searchVocabulary';
import { SpecialDestinationToImage } from '../model/specialDestinationToImage';

const MAX_RECENT_SEARCHES = 5;

const productsWithoutHistory: readonly SearchProductType[] = [
  SearchProductType.holiday,
  SearchProductType.hotelSunrise,
];

/** Remembers a search for the home screen, with a picture of its destination. */
export const _addRecentSearch = async function addRecentSearch(
  searchMask: SearchMask,
  searchProductType: SearchProductType,
  store: Pick<typeof recentSearchesStore, 'getState' | 'setState'> = recentSearchesStore,
  idGenerator: Pick<typeof uuidGenerator, 'generate'> = uuidGenerator,
  errorMonitoring: Pick<ErrorMonitoring, 'recordError'> = ErrorMonitoringApi.getInstance(),
  getPlaceImages: GetPlaceImagesByPlaceIds = getPlaceImagesByPlaceIds,
  adaptPlaceImage: AdaptPlaceImageToTargetSize = adaptPlaceImageToTargetSize,
): Promise<void> {
  const { destination, datesSelectionType } = searchMask;
  if (
    !destination ||
    datesSelectionType === DatesSelectionType.FlexibleDates ||
    productsWithoutHistory.includes(searchProductType)
  ) {
    return;
  }
  const { recentSearches } = store.getState();
  const recentSearch: RecentSearch = {
    id: idGenerator.generate(),
    searchProductType,
    searchMask,
    // A repeated search doesn't lose its picture while that is asked for again.
    image: recentSearches.find((recent) => isSamePlace(recent.searchMask.destination, destination))?.image,
  };
  const others = recentSearches.filter(
    (recent) =>
      recent.searchProductType !== searchProductType ||
      recent.searchMask.origin?.code !== searchMask.origin?.code ||
      recent.searchMask.destination?.code !== destination.code,
  );
  // At once: a picture that comes late must not bring this search back over a newer one.
  store.setState({ recentSearches: [recentSearch, ...others].slice(0, MAX_RECENT_SEARCHES) });
  const image =
    destination.type === SearchLocationType.SpecialDestination
      ? getThemePicture(destination.code)
      : adaptPlaceImage(await resolveImageForLocation(destination, errorMonitoring, getPlaceImages));
  if (image) {
    store.setState({
      recentSearches: store
        .getState()
        .recentSearches.map((recent) => (recent.id === recentSearch.id ? { ...recent, image } : recent)),
    });
  }
};

export const addRecentSearch = atomicAction(_addRecentSearch);

const isSamePlace = (one: SearchLocation | undefined, other: SearchLocation): boolean =>
  one?.type === other.type && one.code === other.code && one.hotelId === other.hotelId;

const getThemePicture = (code: string) =>
  Object.entries(SpecialDestinationToImage).find(([theme]) => theme === code)?.[1];

/** A search is remembered without a picture rather than not at all. */
export async function resolveImageForLocation(
  location: SearchLocation,
  errorMonitoring: Pick<ErrorMonitoring, 'recordError'>,
  getPlaceImages: GetPlaceImagesByPlaceIds,
): Promise<PlaceImage | undefined> {
  const placeId = toPlaceId(location);
  if (!placeId) {
    return undefined;
  }
  try {
    const images = await getPlaceImages([placeId]);
    return images?.[0];
  } catch (error) {
    void errorMonitoring.recordError(error, 'resolveImageForLocation', {
      data: placeId,
      reason: 'getPlaceImagesByIata FAILED',
    });
    return undefined;
  }
}

function toPlaceId({ type, code, hotelId = '' }: SearchLocation): PlaceId | undefined {
  switch (type) {
    case SearchLocationType.Airports:
      return { type: PlaceIdType.IataCode, value: code };
    case SearchLocationType.HotelCity:
      return { type: PlaceIdType.CityId, value: Number.parseInt(code, 10) };
    case SearchLocationType.Tag:
      return { type: PlaceIdType.Tag, value: code };
    case SearchLocationType.Country:
      return { type: PlaceIdType.CountryCode, value: code };
    case SearchLocationType.Hotel:
      return { type: PlaceIdType.Hotel, value: Number.parseInt(hotelId, 10) };
    default:
      return undefined;
  }
}
