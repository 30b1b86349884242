/*
 * Prepares the analytics events for the opening and the closing of a modal screen without sending
 * them. The inner function reads the tracking ids from the store and builds both events from one
 * set of parameters. The exported form has the store bound by withDependencies, so callers pass
 * just the screen name and the action.
 */
import { atomicAction } from '../../../../core/di/atomicAction';
import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { hotelDetailStore } from '../../../../core/stores/hotelDetailStore';
import type { GalleryEvent } from '../../../gallery/routes';
import {
  HotelDetailEventLabels,
  HotelDetailEventNames,
  HotelDetailProductCategories,
} from './hotelDetailEvents';

/**
 * Required makes the optional fields of GalleryEvent mandatory, so whoever receives the pair needs
 * no checks before sending.
 */
type TrackedScreen = { mountEvent: Required<GalleryEvent>; closeEvent: Required<GalleryEvent> };

type GetHotelDetailModalScreenTrackingProps = (screenName: string, eventAction: string) => TrackedScreen;

export const _getHotelDetailModalScreenTrackingProps = function getHotelDetailModalScreenTrackingProps(
  store: Pick<typeof hotelDetailStore, 'getState'>,
  screenName: string,
  eventAction: string,
): TrackedScreen {
  // The ids are read once, at the call. Both events therefore carry the same ids, even if the
  // store changes while the modal is open.
  const { appSearchId, productDetailKey } = store.getState().trackingIds;
  const eventParams = {
    appSearchId,
    productDetailKey,
    productCategory: HotelDetailProductCategories.Hotel,
    app_screen_name: screenName,
    event_action: eventAction,
  };
  // The close event spreads the parameters into a new object, which keeps its event_label out of
  // the mount event.
  return {
    mountEvent: { eventName: HotelDetailEventNames.ModalShown, eventParams },
    closeEvent: {
      eventName: HotelDetailEventNames.ModalCtaClicked,
      eventParams: { ...eventParams, event_label: HotelDetailEventLabels.Close },
    },
  };
};

/** What a gallery or a sheet sends when it opens and when it closes. */
export const getHotelDetailModalScreenTrackingProps: GetHotelDetailModalScreenTrackingProps =
  withDependencies(
    atomicAction(_getHotelDetailModalScreenTrackingProps, {
      mountEvent: { eventName: HotelDetailEventNames.ModalShown, eventParams: {} },
      closeEvent: { eventName: HotelDetailEventNames.ModalCtaClicked, eventParams: {} },
    }),
    ServiceKeys.HotelDetailStore,
  );
