import type { TranslationKey } from '../../localization/translationKey';
import type { SearchLocation } from '../search/model/searchRecords';

/** An offer of the daily-deals carousel. The built-in fallback deals have neither price nor dates. */
export type DailyDeal = {
  destination: SearchLocation;
  price?: number;
  currency?: string;
  priceFormatted?: string;
  nights?: number;
  dateFrom?: string;
  dateTo?: string;
  monthFormatted?: string;
  productTypeKey?: TranslationKey;
  /** An address, or a picture that comes with the app. */
  image?: string | number;
};

/** How a search for daily deals ended. */
export const DailyDealsServiceResponseCode = {
  OK: 'OK',
  StaticResults: 'Static_Results',
  KO: 'KO',
} as const;
export type DailyDealsServiceResponseCode =
  (typeof DailyDealsServiceResponseCode)[keyof typeof DailyDealsServiceResponseCode];
