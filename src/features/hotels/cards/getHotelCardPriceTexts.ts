import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { getLocalizedWithPlaceHoldersValueFor } from '../../../localization/localize';
import type { GetHotelCardBasePriceTexts, PriceBasis } from '../search/actions/getHotelCardBasePriceTexts';

export type HotelCardPriceTexts = {
  /** What the price is for: "/night". */
  groupedPriceText: string;
  /** "€900 total, 2 rooms, 3 nights" */
  totalPriceDisplayText: string;
};

/** The price is the formatted one of the whole stay. */
export const getHotelCardPriceTexts: (stay: PriceBasis & { price: string }) => HotelCardPriceTexts =
  withDependencies(
    (
      getBasePriceTexts: GetHotelCardBasePriceTexts,
      localize: typeof getLocalizedWithPlaceHoldersValueFor,
      { price, ...basis }: PriceBasis & { price: string },
    ): HotelCardPriceTexts => {
      const { groupedPriceText, roomsText, finalText } = getBasePriceTexts(basis);
      const details = basis.rooms > 1 ? `, ${roomsText}, ${finalText}` : '';
      return {
        groupedPriceText,
        totalPriceDisplayText: localize('mobile_app.search.cards.total_nights', [price, details]),
      };
    },
    ServiceKeys.GetHotelCardBasePriceTexts,
    ServiceKeys.GetLocalizedWithPlaceHoldersValueFor,
  );
