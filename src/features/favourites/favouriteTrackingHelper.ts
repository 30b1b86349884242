import { atomicAction } from '../../core/di/atomicAction';
import { withDependencies } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import type { AnalyticsTrackerApi } from '../../core/services/analytics/analyticsTrackerApi';
import { FavouriteEventTypes } from './favouriteRecords';

export const FavouriteTrackingEventTypes = {
  FavouriteClicked: 'favourite_clicked',
  FavouritesShown: 'favourite_shown',
  FavouriteDetailsUpdate: 'favourite_details_update',
} as const;

export const FavouriteTrackingLabelTypes = {
  Add: 'add',
  Remove: 'remove',
  ClickOnCity: 'favourite_card',
  FindHotels: 'explore_hotels',
} as const;
type Label = (typeof FavouriteTrackingLabelTypes)[keyof typeof FavouriteTrackingLabelTypes];

const labels: Readonly<Record<FavouriteEventTypes, Label>> = {
  [FavouriteEventTypes.Add]: FavouriteTrackingLabelTypes.Add,
  [FavouriteEventTypes.Remove]: FavouriteTrackingLabelTypes.Remove,
  [FavouriteEventTypes.ClickOnCity]: FavouriteTrackingLabelTypes.ClickOnCity,
  [FavouriteEventTypes.FindHotels]: FavouriteTrackingLabelTypes.FindHotels,
};

export const getLabelForFavouriteEvent = (event: FavouriteEventTypes): Label | undefined => labels[event];

/** What was changed on the screen of a city's hotels. */
export const FavouriteTrackingUpdateTypes = { Date: 'date', Travellers: 'travellers' } as const;
export type FavouriteTrackingUpdateTypes =
  (typeof FavouriteTrackingUpdateTypes)[keyof typeof FavouriteTrackingUpdateTypes];

type Tracker = Pick<AnalyticsTrackerApi, 'log'>;

const _logFavouriteClicked = function logFavouriteClicked(
  tracker: Tracker,
  getLabel: typeof getLabelForFavouriteEvent,
  screenName: string,
  event: FavouriteEventTypes,
  /** As the back end sends it. */
  providerHotelId?: unknown,
  appSearchId?: string,
): void {
  void tracker.log(FavouriteTrackingEventTypes.FavouriteClicked, {
    app_screen_name: screenName,
    event_action: 'click',
    event_label: getLabel(event),
    provider_hotel_id: providerHotelId || null,
    appSearchId: appSearchId || null,
  });
};

const _logFavouritesShown = function logFavouritesShown(
  tracker: Tracker,
  shownHotels: number,
  allFavourites: number,
): void {
  void tracker.log(FavouriteTrackingEventTypes.FavouritesShown, {
    app_screen_name: 'Favourite',
    event_action: shownHotels,
    event_label: allFavourites,
  });
};

const _logDetailsUpdate = function logDetailsUpdate(
  tracker: Tracker,
  changed: FavouriteTrackingUpdateTypes,
): void {
  void tracker.log(FavouriteTrackingEventTypes.FavouriteDetailsUpdate, { event_action: changed });
};

export const favouriteTrackingHelper = {
  logFavouriteClicked: withDependencies(
    atomicAction(_logFavouriteClicked),
    ServiceKeys.AnalyticsTrackerApi,
    ServiceKeys.GetLabelForFavouriteEvent,
  ),
  logFavouritesShown: withDependencies(atomicAction(_logFavouritesShown), ServiceKeys.AnalyticsTrackerApi),
  logDetailsUpdate: withDependencies(atomicAction(_logDetailsUpdate), ServiceKeys.AnalyticsTrackerApi),
};
export type FavouriteTrackingHelper = typeof favouriteTrackingHelper;
