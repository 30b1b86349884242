export enum HotelSearchType {
  /** A search with a concrete destination. */
  Regular = 0,
  /** A search over a theme or a whole country. */
  OpenSearch = 1,
}
