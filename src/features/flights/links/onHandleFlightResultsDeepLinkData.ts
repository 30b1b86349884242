import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { UnixDateGenerator } from '../../../core/services/dates/unixDateGenerator';
import { linkLookups } from '../../../navigation/links/linkLookups';
import type { FlightSearchPreferences } from '../../search/model/searchRecords';
import type { SetFlightSearchPreferences } from '../actions/setFlightSearchPreferences';
import type { SetupWeb2AppSearchId } from '../actions/setupWeb2AppSearchId';
import type { FlightVoucher } from './flightVoucher';

export type LinkQuery = Readonly<Record<string, unknown>>;
export type LinkEvent = { pathName: string; params?: LinkQuery };

export type AdaptFlightSearchPreferencesFromQuery = (
  query: LinkQuery,
) => Promise<FlightSearchPreferences | undefined>;
export type AdaptFlightVoucherFromQuery = (query: LinkQuery) => FlightVoucher | undefined;

type Outcome = { success: boolean; voucher?: FlightVoucher };
const failure: Outcome = { success: false };

/** Makes a link's flight search the current one, unless its departure has passed or nobody waits for it any more. */
export const _onHandleFlightResultsDeepLinkData = async function onHandleFlightResultsDeepLinkData(
  adaptSearchPreferences: AdaptFlightSearchPreferencesFromQuery,
  adaptVoucher: AdaptFlightVoucherFromQuery,
  setSearchPreferences: SetFlightSearchPreferences,
  setupWeb2AppSearchId: SetupWeb2AppSearchId,
  dateGenerator: Pick<UnixDateGenerator, 'now' | 'isAfterInDays'>,
  { params = {} }: LinkEvent,
): Promise<Outcome> {
  const isAwaited = linkLookups.join();
  const searchPreferences = await adaptSearchPreferences(params);
  if (!isAwaited()) {
    return failure;
  }
  if (
    !searchPreferences ||
    !dateGenerator.isAfterInDays(searchPreferences.departureDate ?? 0, dateGenerator.now())
  ) {
    throw new Error('outdated dates');
  }
  const voucher = adaptVoucher(params);
  setSearchPreferences(searchPreferences);
  setupWeb2AppSearchId(params.searchId ? String(params.searchId) : undefined);
  return { success: true, voucher };
};

export const onHandleFlightResultsDeepLinkData: (linkEvent: LinkEvent) => Promise<Outcome> = withDependencies(
  atomicAction(_onHandleFlightResultsDeepLinkData, failure),
  ServiceKeys.AdaptFlightSearchPreferencesFromQuery,
  ServiceKeys.AdaptFlightVoucherFromQuery,
  ServiceKeys.SetFlightSearchPreferences,
  ServiceKeys.SetupWeb2AppSearchId,
  ServiceKeys.UnixDateGenerator,
);
