/** How far the back end is with a search of hotels or packages. */
export const LiveSearchStatus = {
  Error: 'error',
  /** It is still asking for prices. */
  Wait: 'wait',
  Ready: 'ready',
  NoResults: 'noresults',
  Overfiltered: 'overfiltered',
  Resync: 'resync',
} as const;
export type LiveSearchStatus = (typeof LiveSearchStatus)[keyof typeof LiveSearchStatus];

export const HostroveSearchAPIType = { Search: 'search', Filters: 'filters' } as const;
export type HostroveSearchAPIType = (typeof HostroveSearchAPIType)[keyof typeof HostroveSearchAPIType];

/** How the back end groups the results of a search over several destinations. */
export enum DestinationGroupTypes {
  Default = 0,
  UniqueCityId = 1,
  UniqueTagsAndCityId = 2,
}
