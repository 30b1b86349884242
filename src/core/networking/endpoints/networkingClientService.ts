import type { NetworkingClientDomains } from './networkingClientDomains';

/** Whose replies an endpoint gives: those of the signed-in user leave the cache at sign-out. */
export const NetworkingClientServiceGroup = { Generic: 'generic_group', User: 'user_group' } as const;
export type NetworkingClientServiceGroup =
  (typeof NetworkingClientServiceGroup)[keyof typeof NetworkingClientServiceGroup];

/** An endpoint, made anew for every request. */
export class NetworkingClientService {
  static readonly EXPIRATION_TWO_YEARS = 2 * 365 * 24 * 60;

  constructor(
    /** Names the requests in the developer log and in their tracing headers. */
    readonly name: string,
    readonly domain: NetworkingClientDomains,
    /** Follows the domain's base URL; path parameters replace the placeholders in it. */
    readonly path: string,
    readonly group: NetworkingClientServiceGroup,
    /** How long replies are kept; without it they aren't. */
    readonly cacheExpirationInMinutes?: number,
  ) {}
}
