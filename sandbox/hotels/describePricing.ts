import type {
  CancellationPeriodReply,
  GetPricingResponse,
  RateReply,
  RoomContentReply,
} from '../../src/features/hotels/detail/backEnd/pricingReply';
import { today } from '../pages/stay';
import { hotelPicture } from '../pictureAddresses';
import type { Deal, Hotel } from '../world/hotels';
import { Facility, MealPlan } from '../world/hotelVocabulary';
import type { Language } from '../world/languages';
import type { Pricing } from './hotelSales';
import { type HotelText, hotelText } from './hotelTexts';
import { cityTaxOf, isCityTaxIncluded } from './rates';
import type { AddOn, Room, RoomName, RoomRate } from './rooms';
import { inCurrency } from './stayMarket';

/** Amounts are whole numbers of pence or cents. */
const SCALE = 2;
const CENTS = 10 ** SCALE;
const PROVIDER = '7';
const STANDARD = 'STD';

const mealPlanIds: Readonly<Record<MealPlan, string>> = {
  [MealPlan.RoomOnly]: 'ACCOMODATION_ONLY',
  [MealPlan.Breakfast]: 'ACCOMODATION_AND_BREAKFAST',
  [MealPlan.HalfBoard]: 'HALF_BOARD',
  [MealPlan.FullBoard]: 'FULL_BOARD',
  [MealPlan.AllInclusive]: 'ALL_INCLUSIVE',
};
const priceTypes: Partial<Record<Deal, string>> = { appOnly: 'MOBILE', member: 'SELVANE' };
const addOnTypes: Readonly<Record<AddOn, [type: string, label: HotelText, description: HotelText]>> = {
  spaAccess: ['SPA_INCLUDED', 'spaAccess', 'spaAccessText'],
  transfer: ['TRANSFER_INCLUDED', 'transfer', 'transferText'],
  welcome: ['VALUE_ADD', 'welcome', 'welcomeText'],
};
/** Which of a hotel's pictures show a room of a kind, and which its bathroom. */
const picturesOf: Readonly<Record<RoomName, readonly number[]>> = {
  double: [1, 4],
  twin: [11, 14],
  superior: [21, 24],
  family: [31, 34],
  suite: [6, 16, 44],
};

function describeCancellation(
  { lastDayToCancel, price }: RoomRate,
  { stay, market }: Pricing,
): CancellationPeriodReply[] {
  const toCents = (euros: number) => inCurrency(market.currency)(euros) * CENTS;
  const all = toCents(price);
  return lastDayToCancel
    ? [
        { type: 'FREE_CANCELLATION', range: { from: today() }, amount: 0 },
        { type: 'PENALTY', range: { from: lastDayToCancel }, amount: toCents(price / stay.nights) },
        { type: 'PENALTY', range: { from: stay.from }, amount: all },
      ]
    : [{ type: 'NON_REFUNDABLE', range: { from: today() }, amount: all }];
}

function describeRate(rate: RoomRate, pricing: Pricing): RateReply {
  const { hotel, stay, market } = pricing;
  const { id, room, rooms, mealPlan, addOn, price, undiscounted } = rate;
  const toCents = (euros: number) => inCurrency(market.currency)(euros) * CENTS;
  const tax = toCents(cityTaxOf(stay, hotel));
  const [fullPrice, customerPrice] = [undiscounted, price].map(toCents);
  const shared = {
    fullPrice,
    ...(tax > 0 && { excludedCharges: { amount: tax } }),
    excludedChargesIncluded: isCityTaxIncluded(stay, market.currency),
  };
  const savings = {
    amount: customerPrice - fullPrice,
    type: hotel.deal === 'secret' ? 'VELAMASK' : 'DISCOUNT',
  };
  const defaultPrice = (hotel.deal && priceTypes[hotel.deal]) ?? STANDARD;
  const [type, label, description] = addOn ? addOnTypes[addOn] : [];
  const say = (text: HotelText) => hotelText(market.language, text);
  return {
    id,
    defaultPrice,
    prices: {
      [STANDARD]: { ...shared, customerPrice: fullPrice, discounts: [] },
      [defaultPrice]: { ...shared, customerPrice, discounts: savings.amount < 0 ? [savings] : [] },
    },
    accommodationRate: {
      rooms: Array.from({ length: rooms }, () => ({
        id: room.id,
        name: say(room.name),
        roomsLeft: room.left,
        provider: { id: PROVIDER },
      })),
      maxOccupancy: room.sleeps,
      mealPlan: { id: mealPlanIds[mealPlan] },
      cancellationInfo: describeCancellation(rate, pricing),
      promotions:
        type && label && description ? [{ type, label: say(label), description: say(description) }] : [],
    },
  };
}

function amenitiesOf(hotel: Hotel, { name }: Room): [id: string, text: HotelText][] {
  const isFine = hotel.stars >= 3;
  const isLarge = name === 'suite' || name === 'family';
  const has = (facility: Facility) => hotel.facilities.includes(facility);
  const all: [boolean, string, HotelText][] = [
    [isFine, 'AIR_CONDITIONED', 'airConditioning'],
    [hotel.stars >= 2, 'PRIVATE_BATHROOM', 'privateBathroom'],
    [isLarge && isFine, 'BATHTUB', 'bathtub'],
    [has(Facility.FreeWifi), 'WIFI', 'wifi'],
    [true, 'TV', 'tv'],
    [hotel.stars >= 4, 'SOUNDPROOFED', 'soundproofed'],
    [has(Facility.Seafront), 'VIEWS', 'seaView'],
    [!has(Facility.Seafront) && name === 'suite', 'VIEWS', 'view'],
    [hotel.stars < 2, 'GENERAL', 'sharedBathroom'],
    [true, 'GENERAL', 'hairdryer'],
    [isFine, 'GENERAL', 'safe'],
    [isFine, 'GENERAL', 'kettle'],
  ];
  return all.filter(([isThere]) => isThere).map(([, id, text]) => [id, text]);
}

function describeRoom(room: Room, hotel: Hotel, language: Language): RoomContentReply {
  const { id, name, size, sleeps } = room;
  return {
    id,
    images: picturesOf[name].map((index) => hotelPicture(hotel.id, index)),
    descriptions: [hotelText(language, `${name}Text`)],
    amenities: amenitiesOf(hotel, room).map(([amenity, text]) => ({
      id: amenity,
      label: hotelText(language, text),
    })),
    distribution: { size, bedrooms: sleeps > 3 ? 2 : 1, baths: 1 },
  };
}

/** All rooms of a hotel with their rates. */
export function describePricing(pricing: Pricing): GetPricingResponse {
  const { hotel, rates, market } = pricing;
  const rooms = new Map(rates.map(({ room }) => [room.id, room]));
  return {
    amountInfo: { currency: market.currency, scale: SCALE },
    proposal: { rates: rates.map((rate) => describeRate(rate, pricing)) },
    staticData: { rooms: [...rooms.values()].map((room) => describeRoom(room, hotel, market.language)) },
  };
}
