/** The ids of the three requests of one live search. */
export type SearchRequestIds = { results: string; filters: string; status: string };
