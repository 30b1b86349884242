import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { getLocalizedWithPlaceHoldersValueFor } from '../../../../localization/localize';
import type { RoomsPricing } from '../../hotelDetailRecords';

type Stay = { nights: number; rooms: number; travellers: number; isPerPerson: boolean };
type GetBasePriceTexts = (stay: Stay) => { groupedPriceText: string; roomsText: string; finalText: string };
type RoomCardPriceTexts = { groupedPriceText: string; totalPriceDisplayText: string };

export function _getRoomCardPriceTexts(
  getBasePriceTexts: GetBasePriceTexts,
  localize: typeof getLocalizedWithPlaceHoldersValueFor,
  { price, ...stay }: Stay & { price: string },
): RoomCardPriceTexts {
  const { groupedPriceText, roomsText, finalText } = getBasePriceTexts(stay);
  const scope = stay.rooms > 1 ? `, ${roomsText}, ${finalText}` : `, ${finalText}`;
  return {
    groupedPriceText,
    totalPriceDisplayText: localize('mobile_app.search.cards.total_nights', [price, scope]),
  };
}

/** "/night" beside the price of a night; "€240 total, 3 nights" below it. */
export const getRoomCardPriceTexts: (stay: Stay & { price: string }) => RoomCardPriceTexts = withDependencies(
  _getRoomCardPriceTexts,
  ServiceKeys.GetHotelCardBasePriceTexts,
  ServiceKeys.GetLocalizedWithPlaceHoldersValueFor,
);

/** Per night and room. */
export function getCheapestRoomPrice(fallbackPrice: string, pricing: RoomsPricing | undefined): string {
  const cheapest = pricing?.rooms.at(0)?.roomOptions[0];
  return cheapest
    ? cheapest.prices[cheapest.defaultPrice].pricePerNightAndRoomDiscountedWithoutDecimals
    : fallbackPrice;
}
