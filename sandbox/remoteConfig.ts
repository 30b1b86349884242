import { FirebaseRemoteConfigKeys } from '../src/core/config/firebaseRemoteConfigKeys';
import { campaignsByLanguage } from './world/campaigns';

export type RemoteValues = Readonly<Record<string, string | boolean | number>>;

/**
 * What remote configuration answers on this machine; the app's own defaults hold for every other key.
 * A feature is off until its screens are finished: the work that finishes them switches it on here.
 */
export const remoteValues: RemoteValues = {
  [FirebaseRemoteConfigKeys.FavouritesEnabled]: true,
  [FirebaseRemoteConfigKeys.FlashSalesEnabled]: true,
  [FirebaseRemoteConfigKeys.DailyDealsShowPrices]: true,
  [FirebaseRemoteConfigKeys.HotelNativeResultsEnabled]: true,
  [FirebaseRemoteConfigKeys.ShowHotelPartialResults]: true,
  [FirebaseRemoteConfigKeys.DpNativeResultsEnabled]: true,
  [FirebaseRemoteConfigKeys.ShowDpPartialResults]: true,
  [FirebaseRemoteConfigKeys.HotelDetailNativeEnabled]: true,
  [FirebaseRemoteConfigKeys.CrossSelling]: true,
  [FirebaseRemoteConfigKeys.IsNativeCheckoutEnabled]: true,
  [FirebaseRemoteConfigKeys.IsCheckoutFareScreenEnabled]: true,
  [FirebaseRemoteConfigKeys.AddToCalendarEnabled]: true,
  [FirebaseRemoteConfigKeys.IsChatEligible]: true,
  [FirebaseRemoteConfigKeys.IsCantFindMyBookingEnabled]: true,
  [FirebaseRemoteConfigKeys.IsSalesPhoneNumberEnabled]: true,
  [FirebaseRemoteConfigKeys.ChatV2Enabled]: false,
  [FirebaseRemoteConfigKeys.PushNotificationsEnabled]: true,
  [FirebaseRemoteConfigKeys.SearchAbandonedEnabled]: true,
  // The planner's texts are English only; the first entry counts for every language without its own.
  [FirebaseRemoteConfigKeys.PlenVioConfiguration]: JSON.stringify({ de: false, en: true, 'en-GB': true }),
  [FirebaseRemoteConfigKeys.DynamicCampaigns]: JSON.stringify(campaignsByLanguage),
  [FirebaseRemoteConfigKeys.InspirationCategoriesSearch]: JSON.stringify({
    categories: ['Anywhere', 'Beach', 'City', 'Exotic', 'Ski', 'Spa'],
  }),
  [FirebaseRemoteConfigKeys.StoreRatingConfiguration]: JSON.stringify({
    enabled: true,
    frequency: 30,
    touchPoints: [{ name: 'flightCheckout', enabled: true, doubleStep: true }],
  }),

  [FirebaseRemoteConfigKeys.ConsentHubEnabled]: true,
};
