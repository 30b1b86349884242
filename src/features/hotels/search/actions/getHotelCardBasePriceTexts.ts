import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { TranslationKey } from '../../../../localization/translationKey';

/** One, several, and the line for the total. */
type GroupingKeys = readonly [singular: TranslationKey, plural: TranslationKey, total: TranslationKey];

export const NightsGroupingKeys: GroupingKeys = [
  'mobile_app.search.cards.night',
  'mobile_app.search.cards.nights',
  'mobile_app.search.cards.total_nights',
];
export const TravellersGroupingKeys: GroupingKeys = [
  'mobile_app.search.cards.hdp.price.person',
  'mobile_app.search.cards.hdp.price.people',
  'mobile_app.search.cards.total_nights',
];

export type PriceBasis = { nights: number; rooms: number; travellers: number; isPerPerson: boolean };

export type GetHotelCardBasePriceTexts = (basis: PriceBasis) => {
  /** "room/night", "/night" or "/person". */
  groupedPriceText: string;
  /** "2 rooms"; show it for several rooms only. */
  roomsText: string;
  /** "3 nights" or "2 people". */
  finalText: string;
};

/** Says what a price is for. */
export const getHotelCardBasePriceTexts: GetHotelCardBasePriceTexts = withDependencies(
  (
    localize: (key: TranslationKey) => string,
    { nights, rooms, travellers, isPerPerson }: PriceBasis,
  ): ReturnType<GetHotelCardBasePriceTexts> => {
    const [singular, plural] = isPerPerson ? TravellersGroupingKeys : NightsGroupingKeys;
    const count = isPerPerson ? travellers : nights;
    return {
      groupedPriceText: `${rooms > 1 ? localize('mobile_app.search.room') : ''}/${localize(singular)}`,
      roomsText: `${rooms} ${localize('mobile_app.search.rooms')}`,
      finalText: `${count} ${localize(count > 1 ? plural : singular)}`,
    };
  },
  ServiceKeys.GetLocalizedValueFor,
);
