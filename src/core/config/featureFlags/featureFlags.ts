import { BetaFeatureKey } from '../../services/betaFeatures/betaFeature';
import { type FirebaseRemoteConfigKey, FirebaseRemoteConfigKeys as Keys } from '../firebaseRemoteConfigKeys';
import { FeatureFlagKey } from './featureFlagKey';

/** How the remote value of a flag is read. */
export const FeatureFlagKeyType = {
  BooleanValue: 'boolean_value',
  /** One entry per language. */
  LocaleConfiguration: 'locale_configuration',
} as const;
type FeatureFlagKeyType = (typeof FeatureFlagKeyType)[keyof typeof FeatureFlagKeyType];

type FeatureFlag = {
  localKey?: BetaFeatureKey;
  remoteKey?: FirebaseRemoteConfigKey;
};

export const FeatureFlagKeyTypeMap: Readonly<Record<string, FeatureFlagKeyType>> = {
  ...Object.fromEntries(Object.values(FeatureFlagKey).map((flag) => [flag, FeatureFlagKeyType.BooleanValue])),
  [FeatureFlagKey.CorVantaDeals]: FeatureFlagKeyType.LocaleConfiguration,
};

/** A flag is on when its local switch or its remote value is on. */
export const featureFlags: Readonly<Record<FeatureFlagKey, FeatureFlag>> = {
  [FeatureFlagKey.FlashSales]: { remoteKey: Keys.FlashSalesEnabled },
  [FeatureFlagKey.HotelNativeResults]: { remoteKey: Keys.HotelNativeResultsEnabled },
  [FeatureFlagKey.HotelNativeMaps]: { remoteKey: Keys.HotelNativeMapsEnabled },
  [FeatureFlagKey.DpNative]: { remoteKey: Keys.DpNativeResultsEnabled },
  [FeatureFlagKey.PushNotifications]: { remoteKey: Keys.PushNotificationsEnabled },
  [FeatureFlagKey.ConsentHub]: { localKey: BetaFeatureKey.ConsentHub, remoteKey: Keys.ConsentHubEnabled },
  [FeatureFlagKey.ForceHDPWebview]: {
    localKey: BetaFeatureKey.ForceHDPWebview,
    remoteKey: Keys.ForceHDPWebview,
  },
  [FeatureFlagKey.FlightNativeCheckout]: { remoteKey: Keys.IsNativeCheckoutEnabled },
  [FeatureFlagKey.FlightWebViewCheckout]: { localKey: BetaFeatureKey.FlightWebViewCheckout },
  [FeatureFlagKey.HotelDetailNative]: {
    localKey: BetaFeatureKey.HotelDetailNative,
    remoteKey: Keys.HotelDetailNativeEnabled,
  },
  [FeatureFlagKey.CrossSelling]: { localKey: BetaFeatureKey.CrossSelling, remoteKey: Keys.CrossSelling },
  [FeatureFlagKey.CorVantaDeals]: {
    localKey: BetaFeatureKey.CorVantaDeals,
    remoteKey: Keys.ShowCorvantaDeals,
  },
  [FeatureFlagKey.SearchAbandoned]: {
    localKey: BetaFeatureKey.SearchAbandoned,
    remoteKey: Keys.SearchAbandonedEnabled,
  },
  [FeatureFlagKey.IsChatEligible]: { remoteKey: Keys.IsChatEligible },
  [FeatureFlagKey.RyanairShoppingIntegration]: {
    localKey: BetaFeatureKey.RyanairShoppingIntegration,
    remoteKey: Keys.RyanairShoppingIntegrationEnabled,
  },
  [FeatureFlagKey.RyanairShopping2OW]: {
    localKey: BetaFeatureKey.RyanairShopping2OW,
    remoteKey: Keys.RyanairShopping2OWEnabled,
  },
  [FeatureFlagKey.InternationalTestBp]: { localKey: BetaFeatureKey.InternationalTestBp },
  [FeatureFlagKey.UkTestBp]: { localKey: BetaFeatureKey.UkTestBp },
  [FeatureFlagKey.ShouldShowSignInScreenAtStartup]: { remoteKey: Keys.ShouldShowSignInScreenAtStartup },
  [FeatureFlagKey.IsSalesPhoneNumberEnabled]: { remoteKey: Keys.IsSalesPhoneNumberEnabled },
  [FeatureFlagKey.IsCheckoutFareScreenEnabled]: { remoteKey: Keys.IsCheckoutFareScreenEnabled },
  [FeatureFlagKey.Favourites]: { localKey: BetaFeatureKey.Favourites, remoteKey: Keys.FavouritesEnabled },
  [FeatureFlagKey.AwinIntegration]: { remoteKey: Keys.AwinIntegration },
  [FeatureFlagKey.DpPartialResults]: {
    localKey: BetaFeatureKey.DpPartialResults,
    remoteKey: Keys.ShowDpPartialResults,
  },
  [FeatureFlagKey.HotelPartialResults]: {
    localKey: BetaFeatureKey.HotelPartialResults,
    remoteKey: Keys.ShowHotelPartialResults,
  },
  [FeatureFlagKey.AddToCalendarEnabled]: {
    localKey: BetaFeatureKey.AddToCalendar,
    remoteKey: Keys.AddToCalendarEnabled,
  },
  [FeatureFlagKey.TripsMerged]: { localKey: BetaFeatureKey.TripsMerged, remoteKey: Keys.TripsMerged },
  [FeatureFlagKey.ChatV2]: { localKey: BetaFeatureKey.ChatV2, remoteKey: Keys.ChatV2Enabled },
  [FeatureFlagKey.IsCantFindMyBookingEnabled]: { remoteKey: Keys.IsCantFindMyBookingEnabled },
};

export type IsFeatureFlagEnabled = (flag: FeatureFlagKey) => boolean;
/** `T` is what the remote key holds. */
export type GetRemoteFeatureFlag<T> = (remoteKey?: FirebaseRemoteConfigKey) => T;
