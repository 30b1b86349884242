import { type BetaFeature, BetaFeatureKey as Key } from '../../../core/services/betaFeatures/betaFeature';
import type { TranslationKey } from '../../../localization/translationKey';

type Section = { titleKey: TranslationKey; descriptionKey: TranslationKey; keys: readonly Key[] };

const sections: readonly Section[] = [
  {
    titleKey: 'mobile_app.beta.new.title',
    descriptionKey: 'mobile_app.beta.new.description',
    keys: [
      Key.DpPartialResults,
      Key.HotelPartialResults,
      Key.HotelDetailNative,
      Key.CorVantaDeals,
      Key.Plenvio,
      Key.ChatV2,
    ],
  },
  {
    titleKey: 'mobile_app.beta.in_progress.title',
    descriptionKey: 'mobile_app.beta.in_progress.description',
    keys: [
      Key.DevPushNotificationChannel,
      Key.SearchAbandoned,
      Key.CrossSelling,
      Key.RyanairShoppingIntegration,
      Key.RyanairShopping2OW,
      Key.Favourites,
      Key.AddToCalendar,
      Key.FrenchTo,
    ],
  },
  {
    titleKey: 'mobile_app.beta.technical.title',
    descriptionKey: 'mobile_app.beta.technical.description',
    keys: [
      Key.InternationalTestBp,
      Key.UkTestBp,
      Key.BookingsListMockedResponse,
      Key.QaEnv,
      Key.WydexWebviewDebug,
      Key.ForceHDPWebview,
      Key.CheckoutDebug,
      Key.CopyWebViewUrl,
      Key.ConsentHub,
      Key.ShowBPInfo,
      Key.ShowLoggingTool,
      Key.FlightWebViewCheckout,
      Key.TripsMerged,
    ],
  },
];

/** The switches as their screen shows them. */
export const adaptBetaFeatureList = (betaFeatures: readonly BetaFeature[]) =>
  sections.map(({ keys, ...section }) => ({
    ...section,
    features: keys.flatMap((key) => betaFeatures.find((feature) => feature.key === key) ?? []),
  }));
