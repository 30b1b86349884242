import { useRoute } from '@react-navigation/native';
import { type RefObject, useCallback, useRef } from 'react';
import { withDependencies } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import type { PublisherSubscriber } from '../../core/services/events/publisherSubscriberService';
import { hideToast } from '../../core/services/events/showToast';
import {
  TOAST_EVENT_HIDE,
  TOAST_EVENT_SHOW,
  type Toast,
  ToastNotificationType,
} from '../../core/services/events/toast';
import { userStore } from '../../core/stores/userStore';
import { getLocalizedValueFor, getLocalizedWithPlaceHoldersValueFor } from '../../localization/localize';
import type { FavouritesNavigationHelper } from '../../navigation/helpers/favouritesNavigationHelper';
import { HapticFeedbackType, triggerHapticFeedback } from '../../ui/components/hapticFeedback';
import { Icon } from '../../ui/components/icons/Icon';
import { useLatest } from '../../ui/utilities/useLatest';
import type { HotelProduct } from '../hotels/hotelProduct';
import type { HotelSearchPreferences } from '../search/model/searchRecords';
import type { ToggleFavourite } from './changeFavourites';
import { getFavouriteCityId, getFavouriteCityName } from './favouriteCity';
import type { isFavouriteHotel } from './favouriteQueries';
import { FavouriteEventTypes } from './favouriteRecords';
import type { FavouriteTrackingHelper } from './favouriteTrackingHelper';

const ICON_SIZE = 24;
const TOAST_BOTTOM = 96;

type HotelFavouritePressOptions = {
  /** Of the screen, whose hearts they have. */
  hotels?: readonly HotelProduct[] | null;
  searchPreferences: Partial<HotelSearchPreferences>;
  /** Without it analytics hears nothing. */
  appSearchId?: string;
  /** Where the toast leaves free what the screen shows at its bottom. */
  toastBottom?: number;
};

let isReplay = false;

/**
 * Repeats the press of a traveller who had to sign in first. Signed out every heart is empty, so the press meant to keep
 * the hotel, also one that is kept already.
 */
export function replayFavouritePress(press: () => void): void {
  isReplay = true;
  try {
    press();
  } finally {
    isReplay = false;
  }
}

/** Of the last press, if it kept a hotel: its toast offers the way to the hotels of that city. */
let cityOffered: number | undefined;

/** Nobody needs the way to where they are. */
export function endOfferOfCity(cityId: number): void {
  if (cityOffered === cityId) {
    cityOffered = undefined;
    hideToast();
  }
}

type Press = {
  hotelId: number;
  screenName: string;
  /** Whether somebody was signed in when the screen opened, or at a press since. */
  wasSignedIn: RefObject<boolean>;
};

export const _pressFavourite = (
  isFavourite: typeof isFavouriteHotel,
  toggle: ToggleFavourite,
  getNavigation: FavouritesNavigationHelper,
  tracking: Pick<FavouriteTrackingHelper, 'logFavouriteClicked'>,
  events: Pick<PublisherSubscriber, 'publish'>,
  users: Pick<typeof userStore, 'getState'>,
  { hotels, searchPreferences, appSearchId, toastBottom = TOAST_BOTTOM }: HotelFavouritePressOptions,
  { hotelId, screenName, wasSignedIn }: Press,
): void => {
  const hotel = hotels?.find(({ id }) => id === hotelId);
  const cityId = getFavouriteCityId(searchPreferences);
  if (!hotel || !cityId) {
    return;
  }
  const isKept = isFavourite(hotelId, cityId);
  const isRemoval = isKept && !isReplay;
  const isSignedIn = users.getState().user.hasData();
  if (wasSignedIn.current || !isSignedIn) {
    triggerHapticFeedback(isRemoval ? HapticFeedbackType.warning : HapticFeedbackType.success);
  }
  wasSignedIn.current ||= isSignedIn;
  if (appSearchId) {
    tracking.logFavouriteClicked(
      screenName,
      isRemoval ? FavouriteEventTypes.Remove : FavouriteEventTypes.Add,
      hotel.accommodation.providerId,
      appSearchId,
    );
  }
  if (isRemoval || !isKept) {
    toggle(hotel, cityId, searchPreferences);
  }

  const cityName = getFavouriteCityName(searchPreferences);
  const thenHide = (act: () => void) => () => {
    act();
    events.publish(TOAST_EVENT_HIDE, {}, false);
  };
  const toast = isRemoval
    ? describeRemoval(
        cityName,
        thenHide(() => {
          // A second tap on the link finds it back already.
          if (!isFavourite(hotelId, cityId)) {
            toggle(hotel, cityId, searchPreferences);
          }
        }),
      )
    : describeAddition(
        cityName,
        thenHide(() => getNavigation().navigateToFavouritesListScreen(cityId, cityName)),
      );
  cityOffered = isRemoval ? undefined : cityId;
  events.publish(
    TOAST_EVENT_SHOW,
    { ...toast, type: ToastNotificationType.custom, bottom: toastBottom },
    false,
  );
};

const describeAddition = (cityName: string, view: () => void): Toast => ({
  message: getLocalizedWithPlaceHoldersValueFor('mobile_app.favourites.notification.message.added', [
    cityName,
  ]),
  linkText: getLocalizedValueFor('mobile_app.favourites.notification.link.view'),
  onLinkPress: view,
  customLeftIcon: <Icon name="favouriteActiveNotification" size={ICON_SIZE} />,
});

const describeRemoval = (cityName: string, undo: () => void): Toast => ({
  message: getLocalizedWithPlaceHoldersValueFor('mobile_app.favourites.notification.message.removed', [
    cityName,
  ]),
  linkText: getLocalizedValueFor('mobile_app.favourites.notification.link.cancel'),
  onLinkPress: undo,
  customLeftIcon: <Icon name="favouriteInactiveNotification" size={ICON_SIZE} />,
});

const pressFavourite = withDependencies(
  _pressFavourite,
  ServiceKeys.IsFavouriteHotel,
  ServiceKeys.ToggleFavourite,
  ServiceKeys.FavouritesNavigationHelper,
  ServiceKeys.FavouriteTrackingHelper,
  ServiceKeys.PublisherSubscriber,
  ServiceKeys.UserStore,
);

/** What the hearts of a screen do. The function stays the same, so that no card is drawn anew. */
export function useHotelFavouritePress(options: HotelFavouritePressOptions): (hotelId: number) => void {
  const { name: screenName } = useRoute();
  const wasSignedIn = useRef(userStore.getState().user.hasData());
  const latest = useLatest(options);
  return useCallback(
    (hotelId) => pressFavourite(latest.current, { hotelId, screenName, wasSignedIn }),
    [latest, screenName],
  );
}
