import { capitalize } from '../../../../core/capitalize';
import type { LanguageAndCountryHelper } from '../../../../core/config/languageAndCountryHelper';
import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { AviqorPriceFormatter } from '../../../../core/services/price/aviqorPriceFormatter';
import type { getLocalizedValueFor } from '../../../../localization/localize';
import type {
  HotelDetailRoom,
  RoomMealPlan,
  RoomOption,
  RoomPriceInfo,
  RoomSavings,
  RoomsPricing,
} from '../../hotelDetailRecords';
import type {
  GetPricingResponse,
  RatePriceReply,
  RateReply,
  RoomContentReply,
  ScaledAmount,
} from '../backEnd/pricingReply';
import { RoomMealPlanTranslationMap, type RoomMealPlanTypes } from '../roomVocabulary';
import type { AdaptCancellationPolicies } from './adaptCancellationPolicies';
import type { AdaptHotelDetailAmenities } from './adaptHotelDetailAmenities';
import type { AdaptRoomAddOns, AdaptRoomPromotion } from './adaptRoomExtras';

export type AdaptGetPricingResponse = (reply: GetPricingResponse, nights: number) => RoomsPricing;

type Services = {
  languageHelper: Pick<LanguageAndCountryHelper, 'getLanguage'>;
  priceFormatter: Pick<AviqorPriceFormatter, 'formatPrice' | 'formatPriceWithoutDecimals'>;
  adaptImageUrl: (url: string) => string;
  adaptAmenities: AdaptHotelDetailAmenities;
  localize: typeof getLocalizedValueFor;
  adaptCancellation: AdaptCancellationPolicies;
  adaptAddOns: AdaptRoomAddOns;
  adaptPromotion: AdaptRoomPromotion;
};

export function _adaptGetPricingResponse(
  languageHelper: Services['languageHelper'],
  priceFormatter: Services['priceFormatter'],
  adaptImageUrl: Services['adaptImageUrl'],
  adaptAmenities: Services['adaptAmenities'],
  localize: Services['localize'],
  adaptCancellation: Services['adaptCancellation'],
  adaptAddOns: Services['adaptAddOns'],
  adaptPromotion: Services['adaptPromotion'],
  { amountInfo: { currency, scale }, proposal, staticData }: GetPricingResponse,
  nights: number,
): RoomsPricing {
  const language = languageHelper.getLanguage();
  const toUnits = (amount: ScaledAmount) => amount / 10 ** scale;
  const formatFloored = (units: number) =>
    priceFormatter.formatPriceWithoutDecimals(language, currency, units);
  const formatExactly = (amount: ScaledAmount) =>
    priceFormatter.formatPrice(language, currency, toUnits(amount), scale);

  /** Rounded down once, after all divisions. */
  const perNightAndRoom = (amount: ScaledAmount, numberOfRooms: number) =>
    Math.floor(toUnits(amount) / numberOfRooms / nights);

  function adaptPrice({ fullPrice, customerPrice }: RatePriceReply, numberOfRooms: number) {
    const full = perNightAndRoom(fullPrice, numberOfRooms);
    const discounted = perNightAndRoom(customerPrice, numberOfRooms);
    return {
      pricePerNightAndRoomRaw: full,
      pricePerNightAndRoomWithoutDecimals: formatFloored(full),
      pricePerNightAndRoomDiscountedRaw: discounted,
      pricePerNightAndRoomDiscountedWithoutDecimals: formatFloored(discounted),
    };
  }

  function adaptSavings({ defaultPrice, prices }: RateReply): RoomSavings {
    const { fullPrice, discounts } = prices[defaultPrice];
    const discount = discounts.at(0);
    return {
      discountPercentage:
        discount?.amount && fullPrice > 0 ? Math.round((Math.abs(discount.amount) * 100) / fullPrice) : 0,
      savingsType: adaptPromotion(defaultPrice, discount?.type),
    };
  }

  function adaptPriceInfo(rate: RateReply, numberOfRooms: number): RoomPriceInfo {
    const price = rate.prices[rate.defaultPrice];
    const { fullPrice, customerPrice, excludedCharges, excludedChargesIncluded } = price;
    const perNight = adaptPrice(price, numberOfRooms);
    return {
      totalPriceRaw: fullPrice,
      totalPriceWithDecimals: formatExactly(fullPrice),
      totalPriceDiscountedRaw: customerPrice,
      totalPriceDiscountedWithoutDecimals: formatFloored(toUnits(customerPrice)),
      totalPriceDiscountedWithDecimals: formatExactly(customerPrice),
      pricePerNightAndRoomWithoutDecimals: perNight.pricePerNightAndRoomWithoutDecimals,
      pricePerNightAndRoomDiscountedRaw: perNight.pricePerNightAndRoomDiscountedRaw,
      pricePerNightAndRoomDiscountedWithoutDecimals: perNight.pricePerNightAndRoomDiscountedWithoutDecimals,
      excludedChargesIncluded,
      excludedCharges: excludedCharges
        ? {
            amountWithoutDecimals: formatFloored(toUnits(excludedCharges.amount)),
            amountWithDecimals: formatExactly(excludedCharges.amount),
          }
        : undefined,
      savings: adaptSavings(rate),
      currency,
      rawPriceScale: scale,
    };
  }

  function adaptRoomOption(rate: RateReply): RoomOption {
    const { rooms, maxOccupancy, mealPlan, promotions, cancellationInfo } = rate.accommodationRate;
    const [{ id, name, roomsLeft, provider }] = rooms;
    return {
      id,
      name: name.replace('\n', ''),
      roomsLeft,
      numberOfRooms: rooms.length,
      defaultPrice: rate.defaultPrice,
      prices: Object.fromEntries(
        Object.entries(rate.prices).map(([type, price]) => [type, adaptPrice(price, rooms.length)]),
      ),
      maxOccupancy: maxOccupancy ?? undefined,
      mealPlan: {
        id: mealPlan.id,
        providerId: provider?.id,
        rateId: rate.id,
        priceInfo: adaptPriceInfo(rate, rooms.length),
        addOns: adaptAddOns(promotions),
        label: describeMealPlan(localize, mealPlan.id),
        ...adaptCancellation(cancellationInfo, language, currency),
      },
    };
  }

  const adaptRoom = (option: RoomOption, content?: RoomContentReply): HotelDetailRoom => ({
    id: option.id,
    roomOptions: [option],
    mealPlan: [],
    images: (content?.images ?? []).map((url) => adaptImageUrl(url)),
    descriptions: content?.descriptions ?? [],
    ...adaptAmenities(content?.amenities, content?.distribution, option.maxOccupancy),
    roomsLeft: option.roomsLeft,
  });

  /** In the order of their cheapest option. */
  function groupById(options: readonly RoomOption[]): HotelDetailRoom[] {
    const rooms = new Map<string, HotelDetailRoom>();
    for (const option of options) {
      const known = rooms.get(option.id);
      if (known) {
        known.roomOptions.push(option);
      } else {
        const content = staticData.rooms.find(({ id }) => id === option.id);
        rooms.set(option.id, adaptRoom(option, content));
      }
    }
    return [...rooms.values()];
  }

  const options = [...proposal.rates].sort(byPriceAndName).map(adaptRoomOption);
  return {
    rooms: groupById(options).map((room) => ({
      ...room,
      mealPlan: removeDuplicatedMealPlans(room.roomOptions.map(({ mealPlan }) => mealPlan)),
    })),
  };
}

const priceOf = ({ prices, defaultPrice }: RateReply) => prices[defaultPrice].customerPrice;
const nameOf = ({ accommodationRate }: RateReply) => accommodationRate.rooms[0].name;

const byPriceAndName = (a: RateReply, b: RateReply) =>
  priceOf(a) - priceOf(b) || nameOf(a).localeCompare(nameOf(b));

/** A board that we have no word for is called as the back end calls it: "BRUNCH_INCLUDED" is "Brunch included". */
function describeMealPlan(localize: typeof getLocalizedValueFor, id: string): string {
  const key = RoomMealPlanTranslationMap[id as RoomMealPlanTypes];
  return key ? localize(key) : capitalize(String(id).replaceAll('_', ' ').toLowerCase());
}

/** Of rates that offer the same, only the cheapest is of interest. */
function removeDuplicatedMealPlans(mealPlans: readonly RoomMealPlan[]): RoomMealPlan[] {
  const cheapest = new Map<string, RoomMealPlan>();
  const sorted = [...mealPlans].sort(
    (a, b) => a.priceInfo.pricePerNightAndRoomDiscountedRaw - b.priceInfo.pricePerNightAndRoomDiscountedRaw,
  );
  for (const mealPlan of sorted) {
    const { type, upTo } = mealPlan.cancellationPolicy;
    const key = [mealPlan.id, type, upTo, JSON.stringify(mealPlan.addOns)].join('-');
    if (!cheapest.has(key)) {
      cheapest.set(key, mealPlan);
    }
  }
  return [...cheapest.values()];
}

export const adaptGetPricingResponse: AdaptGetPricingResponse = withDependencies(
  _adaptGetPricingResponse,
  ServiceKeys.LanguageAndCountryHelper,
  ServiceKeys.PriceFormatter,
  ServiceKeys.AdaptSchemeForImageUrl,
  ServiceKeys.AdaptHotelDetailAmenities,
  ServiceKeys.GetLocalizedValueFor,
  ServiceKeys.AdaptCancellationPolicies,
  ServiceKeys.AdaptRoomAddOns,
  ServiceKeys.AdaptRoomPromotion,
);
