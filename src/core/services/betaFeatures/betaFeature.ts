import type { TranslationKey } from '../../../localization/translationKey';

export const BetaFeatureKey = {
  CheckoutDebug: 'checkoutDebug',
  WydexWebviewDebug: 'wyDexWebviewDebug',
  CopyWebViewUrl: 'copyWebviewURL',
  BookingsListMockedResponse: 'bookingsListMockedResponse',
  Plenvio: 'plenVio',
  QaEnv: 'qaEnv',
  ForceHDPWebview: 'forceHdpWebview',
  DevPushNotificationChannel: 'dev_notifications',
  ConsentHub: 'consentHub',
  CrossSelling: 'enableCrossSelling',
  ShowBPInfo: 'showBpInfo',
  HotelDetailNative: 'hotelDetailNative',
  ShowLoggingTool: 'showLoggingTool',
  CorVantaDeals: 'corVantaDeals',
  SearchAbandoned: 'searchAbandoned',
  RyanairShoppingIntegration: 'ryanairShoppingIntegration',
  RyanairShopping2OW: 'ryanairShopping2ow',
  InternationalTestBp: 'internationalTestBp',
  UkTestBp: 'ukTestBp',
  Favourites: 'favourites',
  FlightWebViewCheckout: 'flightWebViewCheckout',
  DpPartialResults: 'dpPartialResults',
  HotelPartialResults: 'hotelPartialResults',
  AddToCalendar: 'addToCalendar',
  TripsMerged: 'tripsMerged',
  ChatV2: 'chatV2',
  FrenchTo: 'FrenchTO',
} as const;
export type BetaFeatureKey = (typeof BetaFeatureKey)[keyof typeof BetaFeatureKey];

export type BetaFeature = {
  key: BetaFeatureKey;
  titleKey: TranslationKey;
  descriptionKey: TranslationKey;
  /** The change takes effect only after the app is restarted. */
  restartRequired: boolean;
  enabled: boolean;
};

type WordOf<Key> = Key extends `mobile_app.beta.${infer Word}.title` ? Word : never;
type FeatureWord = {
  [Word in WordOf<TranslationKey>]: `mobile_app.beta.${Word}.description` extends TranslationKey
    ? Word
    : never;
}[WordOf<TranslationKey>];

function betaFeature(key: BetaFeatureKey, word: FeatureWord, restartRequired = false): BetaFeature {
  return {
    key,
    titleKey: `mobile_app.beta.${word}.title`,
    descriptionKey: `mobile_app.beta.${word}.description`,
    restartRequired,
    enabled: false,
  };
}

export const BetaFeatures: readonly BetaFeature[] = [
  betaFeature(BetaFeatureKey.CheckoutDebug, 'cartid_copy'),
  betaFeature(BetaFeatureKey.WydexWebviewDebug, 'wydex'),
  betaFeature(BetaFeatureKey.CopyWebViewUrl, 'webview_url_copy'),
  betaFeature(BetaFeatureKey.BookingsListMockedResponse, 'mocked_bookings'),
  betaFeature(BetaFeatureKey.Plenvio, 'gpt'),
  betaFeature(BetaFeatureKey.QaEnv, 'qa', true),
  betaFeature(BetaFeatureKey.ForceHDPWebview, 'hdp_webview'),
  betaFeature(BetaFeatureKey.DevPushNotificationChannel, 'test_push'),
  betaFeature(BetaFeatureKey.ConsentHub, 'consenthub', true),
  betaFeature(BetaFeatureKey.CrossSelling, 'cross_selling'),
  betaFeature(BetaFeatureKey.ShowBPInfo, 'show_bp_info'),
  betaFeature(BetaFeatureKey.HotelDetailNative, '1sdp_native'),
  betaFeature(BetaFeatureKey.ShowLoggingTool, 'show_logging_tool'),
  betaFeature(BetaFeatureKey.CorVantaDeals, 'cor_vanta_deals', true),
  betaFeature(BetaFeatureKey.SearchAbandoned, 'search_abandoned'),
  betaFeature(BetaFeatureKey.RyanairShoppingIntegration, 'ryanair_shopping_integration'),
  betaFeature(BetaFeatureKey.RyanairShopping2OW, 'ryanair_shopping_2ow'),
  betaFeature(BetaFeatureKey.InternationalTestBp, 'test_bp.international.euro', true),
  betaFeature(BetaFeatureKey.UkTestBp, 'test_bp.uk.pound', true),
  betaFeature(BetaFeatureKey.Favourites, 'favourites'),
  betaFeature(BetaFeatureKey.FlightWebViewCheckout, 'flight_webview_checkout'),
  betaFeature(BetaFeatureKey.DpPartialResults, 'dp.partial_results'),
  betaFeature(BetaFeatureKey.HotelPartialResults, 'h.partial_results'),
  betaFeature(BetaFeatureKey.AddToCalendar, 'add_to_calendar'),
  betaFeature(BetaFeatureKey.TripsMerged, 'trips_merged'),
  betaFeature(BetaFeatureKey.ChatV2, 'chat_v2'),
  betaFeature(BetaFeatureKey.FrenchTo, 'french.to', true),
];
