/*
 * Sends the analytics events of the hotel page and its room selection. Each method reads the
 * current state from the store, lets the parameter builder shape it and passes the result to log
 * under a fixed event name. The helper keeps no copy of the state, so it can be created before the
 * data has arrived. What a method sends depends on the store at the moment of the call, so the ids
 * and rooms must be set by then.
 */
import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { AnalyticsTrackerApi } from '../../../../core/services/analytics/analyticsTrackerApi';
import type { hotelDetailStore } from '../../../../core/stores/hotelDetailStore';
import type { RoomSelection } from '../../hotelDetailRecords';
import { HotelDetailEventNames as Events, HotelDetailEventLabels } from './hotelDetailEvents';
import type { HotelDetailTrackingHelperParameterBuilder } from './hotelDetailTrackingHelperParameterBuilder';

export function _hotelDetailTrackingHelper(
  analytics: Pick<AnalyticsTrackerApi, 'log'>,
  store: Pick<typeof hotelDetailStore, 'getState'>,
  getBuilder: HotelDetailTrackingHelperParameterBuilder,
) {
  const builder = getBuilder();
  // void drops what the tracker returns, so callers get undefined and never wait for analytics.
  const log = (event: string, parameters: Record<string, unknown>) => void analytics.log(event, parameters);
  // This and the next two are functions on purpose: plain values would freeze the state as it was
  // when the helper was created.
  const trackingIds = () => store.getState().trackingIds;
  const staticData = () => store.getState().hotelDetail.data?.staticData;
  // Missing data and missing rooms both become an empty list, which spares the methods below a
  // null check.
  const rooms = () => store.getState().rooms.data?.rooms ?? [];

  return {
    // Promotions are undefined until the static data is there; the builder then takes them as an
    // empty list.
    logDetailScreenShown: () =>
      log(
        Events.DetailShown,
        builder.buildLogDetailScreenShownParameters(trackingIds(), staticData()?.promotions),
      ),
    // Callers that report a plain tap can leave the label out and get 'click'. Others pass their
    // own, such as 'retry'.
    logDetailScreenCtaClicked: (eventAction: string, eventLabel: string = HotelDetailEventLabels.Click) =>
      log(
        Events.DetailCtaClicked,
        builder.buildLogDetailScreenCtaClickedParameters(trackingIds(), eventAction, eventLabel),
      ),
    logDetailContinueClicked: () =>
      log(Events.DetailClicked, builder.buildLogDetailContinueClickedParams(trackingIds())),
    // Stays silent while there are no rooms, and doesn't catch up later: it has to be called again
    // once they have loaded.
    logRoomSelectionScreenShown: () => {
      if (rooms().length > 0) {
        log(
          Events.RoomSelectionShown,
          builder.buildLogRoomSelectionScreenShownParameters(trackingIds(), rooms()),
        );
      }
    },
    /** One event for each rate that is offered. */
    logRoomsOptionsShown: () => {
      // Without static data the hotel id is sent as 0. No check for rooms is needed here, since an
      // empty list yields no parameters and the loop doesn't run.
      const hotelId = staticData()?.id ?? 0;
      for (const parameters of builder.buildLogRoomsOptionsShownParameters(trackingIds(), hotelId, rooms())) {
        log(Events.RoomDetailShown, parameters);
      }
    },
    logRoomSelectionScreenCtaClicked: (eventAction: string) =>
      log(
        Events.RoomSelectionCtaClicked,
        builder.buildLogRoomSelectionScreenCtaClickedParameters(trackingIds(), eventAction),
      ),
    // The selection comes from the caller and not from the store, which supplies just the ids.
    logRoomSelectionClicked: (selection: RoomSelection) =>
      log(
        Events.RoomSelectionClicked,
        builder.buildLogRoomSelectionClickedParameters(trackingIds(), selection),
      ),
    // Screen name and action should match those of the later logModalCtaClicked call, as nothing
    // else in the parameters ties the two events to one modal.
    logModalShown: (screenName: string, eventAction: string) =>
      log(Events.ModalShown, builder.buildLogModalShownParameters(trackingIds(), screenName, eventAction)),
    logModalCtaClicked: (screenName: string, eventAction: string, eventLabel: string) =>
      log(
        Events.ModalCtaClicked,
        builder.buildLogModalCtaClickedParameters(trackingIds(), screenName, eventAction, eventLabel),
      ),
  };
}

/**
 * Derived from the function, so a method added above appears in the type by itself.
 */
type HotelDetailTracking = ReturnType<typeof _hotelDetailTrackingHelper>;
export type HotelDetailTrackingHelper = () => HotelDetailTracking;

/** What travellers see and tap on a hotel's page and among its rooms. Each event carries the ids of its moment. */
export const hotelDetailTrackingHelper: HotelDetailTrackingHelper = withDependencies(
  _hotelDetailTrackingHelper,
  ServiceKeys.AnalyticsTrackerApi,
  ServiceKeys.HotelDetailStore,
  ServiceKeys.HotelDetailTrackingHelperParameterBuilder,
);
