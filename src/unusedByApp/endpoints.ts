import { Hosts } from '../core/config/hosts';
import {
  APIType,
  Environment,
  HostroveSearchModes,
  Platform,
  SearchModes,
} from '../features/hotels/search/client/vocabulary';

const gateway = process.env.EXPO_PUBLIC_HOTEL_SEARCH_GATEWAY || Hosts.publicServices;
const loadBalancer =
  process.env.EXPO_PUBLIC_HOTEL_SEARCH_LOAD_BALANCER || 'https://hotel-search.corvanta.example';
const cloud = process.env.EXPO_PUBLIC_HOTEL_SEARCH_CLOUD || 'https://cloud-hotel-search.corvanta.example';
const cloudQa =
  process.env.EXPO_PUBLIC_HOTEL_SEARCH_CLOUD_QA || 'https://qa-cloud-hotel-search.corvanta.example';

type Domains = Readonly<Record<Environment, string>>;

const APIDomains: Domains = {
  LOCAL: `${gateway}/oss-evo/`,
  QA: `${gateway}/oss-evo/`,
  PROD: `${loadBalancer}/oss-evo/`,
};

/** For the time after a disaster. */
const mirror = `${loadBalancer}/oss-evo-mirror/`;
const APIDomainsMirror: Domains = { LOCAL: mirror, QA: mirror, PROD: mirror };

const APIDomainsAWS: Domains = { LOCAL: `${cloud}/`, QA: `${cloudQa}/`, PROD: `${cloud}/` };

const pathWords: Readonly<Record<APIType, Readonly<Record<HostroveSearchModes, string>>>> = {
  [APIType.AUTOCOMPLETE]: { HO: 'autocompleteHotel', DP: 'autocompleteHotelFlight' },
  [APIType.FILTERS]: { HO: 'filtersHotel', DP: 'filtersHotelFlight' },
  [APIType.PRODUCT]: { HO: 'searchHotel', DP: 'searchHotelFlight' },
  [APIType.SEARCH_PROGRESS]: { HO: 'searchProgress', DP: 'searchProgress' },
  [APIType.TRANSPORT]: { HO: 'getAllTransport', DP: 'getAllTransport' },
  [APIType.CLICK_HOTEL]: { HO: 'clickHotel', DP: 'clickHotelFlight' },
  [APIType.VIEW_HOTEL]: { HO: 'viewHotel', DP: 'viewHotelFlight' },
};

type PathOptions = { searchMode?: SearchModes; apiType?: APIType; platform?: Platform };
type DomainOptions = { environment?: Environment; disasterRecovery?: boolean; useHostroveAWS?: boolean };
export type EndPointOptions = PathOptions & DomainOptions;

/** Whatever isn't a search for hotels alone counts as a package. */
export const getHostroveSearchMode = (searchMode?: SearchModes): HostroveSearchModes =>
  searchMode === SearchModes.HO ? HostroveSearchModes.HO : HostroveSearchModes.DP;

export function getEndPointPrefix({
  searchMode = SearchModes.DP,
  apiType = APIType.PRODUCT,
  platform = Platform.HOSTROVE,
}: PathOptions): string {
  return `${platform}/${pathWords[apiType][getHostroveSearchMode(searchMode)]}`;
}

export function getDomain({
  environment = Environment.PROD,
  disasterRecovery,
  useHostroveAWS,
}: DomainOptions): string {
  if (disasterRecovery) {
    return APIDomainsMirror[environment];
  }
  return (useHostroveAWS ? APIDomainsAWS : APIDomains)[environment];
}

export const getHostroveEndPoint = (options: EndPointOptions): string =>
  getDomain(options) + getEndPointPrefix(options);
