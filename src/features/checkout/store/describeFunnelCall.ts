import { FlightFunnelErrorType } from '../../flights/flightError';
import {
  type FlightFunnelTrackingAppScreen,
  type FunnelId,
  FlightFunnelTrackingParam as Param,
} from '../../flights/tracking/flightFunnelTrackingVocabulary';

/** The search that the flight comes from, and the cart it lies in. */
export type FunnelIds = { searchId: FunnelId; appSearchId: FunnelId; clickId: FunnelId; cartId: FunnelId };

/** What the events of a checkout step say of where they happen. */
export const describeStep = (
  appScreen: FlightFunnelTrackingAppScreen,
  { searchId, appSearchId, clickId, cartId }: FunnelIds,
) => ({
  [Param.AppScreenName]: appScreen,
  [Param.SearchId]: searchId,
  [Param.AppSearchId]: appSearchId,
  [Param.ClickId]: clickId,
  [Param.CartId]: cartId,
});

/** A call for the cart that has failed. */
export const describeFailedCall = (
  apiName: string,
  appScreen: FlightFunnelTrackingAppScreen,
  ids: FunnelIds,
  type: FlightFunnelErrorType = FlightFunnelErrorType.Generic,
) => ({ [Param.ApiName]: apiName, [Param.Error]: type, ...describeStep(appScreen, ids) });
