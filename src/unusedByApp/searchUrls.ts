import { getQueryString, type Query } from '../features/hotels/search/client/packageUtilities';
import { APIType, Country, SearchModes } from '../features/hotels/search/client/vocabulary';
import { type EndPointOptions, getHostroveEndPoint, getHostroveSearchMode } from './endpoints';

type EndPoint = Omit<EndPointOptions, 'apiType'>;
type SearchOptions = EndPoint & { searchAPIParams: Query };
type ClickOptions = EndPoint & { params: Query };

const getUrl = (apiType: APIType, endPoint: EndPoint, query: Query) =>
  `${getHostroveEndPoint({ ...endPoint, apiType })}?${getQueryString(query)}`;

export const getAutocompleteUrl = ({ searchAPIParams, ...endPoint }: SearchOptions): string =>
  getUrl(APIType.AUTOCOMPLETE, endPoint, searchAPIParams);

export const getSearchUrl = ({ searchAPIParams, ...endPoint }: SearchOptions): string =>
  getUrl(APIType.PRODUCT, endPoint, searchAPIParams);

export const getSearchProgressUrl = ({ searchAPIParams, ...endPoint }: SearchOptions): string =>
  getUrl(APIType.SEARCH_PROGRESS, endPoint, {
    ...searchAPIParams,
    search_mode: getHostroveSearchMode(endPoint.searchMode),
  });

/** The order and the part of the map that is shown change no counts. */
export function getFiltersUrl({ searchAPIParams, ...endPoint }: SearchOptions): string {
  const { sort, filter_coordinates, ...query } = searchAPIParams;
  return getUrl(APIType.FILTERS, endPoint, query);
}

export const getClickHotelUrl = ({ params, ...endPoint }: ClickOptions): string =>
  getUrl(APIType.CLICK_HOTEL, endPoint, params);

export const getViewHotelUrl = ({ params, ...endPoint }: ClickOptions): string =>
  getUrl(APIType.VIEW_HOTEL, endPoint, params);

type Visitor = { authResponse?: { isEmployee?: boolean } | null; country?: string; searchMode?: SearchModes };

export const showEmployeeDiscounts = ({ authResponse, country, searchMode }: Visitor): boolean =>
  authResponse?.isEmployee === true && searchMode === SearchModes.HO && country === Country.GB;
