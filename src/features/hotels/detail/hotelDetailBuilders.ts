import type { HotelDetailRoom, HotelDetailStaticData, RoomMealPlan } from '../hotelDetailRecords';
import type { GetPricingResponse, RatePriceReply, RateReply } from './backEnd/pricingReply';
import { CancellationType, RoomMealPlanTypes, RoomPriceType } from './roomVocabulary';

export const aStaticHotel = (changes: Partial<HotelDetailStaticData> = {}): HotelDetailStaticData => ({
  id: 7,
  gallery: ['https://pictures.example/hotel.jpg'],
  name: 'Grand Hotel',
  stars: 4,
  rating: { rating: 84, reviewsCount: 1200, reviewsClass: 'verygood' },
  departureDate: '2030-06-12',
  returnDate: '2030-06-15',
  nights: 3,
  isVelamaskHotel: false,
  fallbackPrice: '€99',
  promotions: [],
  ...changes,
});

const aPrice = (customerPrice: number): RatePriceReply => ({
  fullPrice: customerPrice,
  customerPrice,
  excludedChargesIncluded: true,
  discounts: [],
});

type RateChanges = {
  id?: string;
  roomId?: string;
  name?: string;
  numberOfRooms?: number;
  price?: Partial<RatePriceReply>;
  defaultPrice?: string;
} & Partial<Omit<RateReply['accommodationRate'], 'rooms'>>;

/** A rate as the back end sends it: a double room without meals that can't be cancelled, 300 for the stay. */
export function aRate({
  id = 'rate',
  roomId = 'double',
  name = 'Double room',
  numberOfRooms = 1,
  price,
  defaultPrice = RoomPriceType.Standard,
  ...rate
}: RateChanges = {}): RateReply {
  const room = { id: roomId, name, roomsLeft: 9, provider: { id: 'provider' } };
  return {
    id,
    defaultPrice,
    prices: { [defaultPrice]: { ...aPrice(30_000), ...price } },
    accommodationRate: {
      rooms: Array.from({ length: numberOfRooms }, () => room),
      maxOccupancy: 2,
      mealPlan: { id: RoomMealPlanTypes.AccomodationOnly },
      cancellationInfo: [],
      ...rate,
    },
  };
}

export const aPricingReply = (
  rates: RateReply[],
  rooms: GetPricingResponse['staticData']['rooms'] = [],
): GetPricingResponse => ({
  amountInfo: { currency: 'EUR', scale: 2 },
  proposal: { rates },
  staticData: { rooms },
});

type MealPlanChanges = Partial<Omit<RoomMealPlan, 'priceInfo'>> & {
  /** Per night and room. */
  price?: number;
  priceInfo?: Partial<RoomMealPlan['priceInfo']>;
};

export function aMealPlan({ price = 80, priceInfo, ...changes }: MealPlanChanges = {}): RoomMealPlan {
  const id = changes.id ?? RoomMealPlanTypes.AccomodationOnly;
  return {
    id,
    providerId: 'provider',
    rateId: `${id} ${price}`,
    addOns: [],
    label: id === RoomMealPlanTypes.AccomodationOnly ? 'Room only' : 'Breakfast included',
    cancellationFees: [],
    cancellationPolicy: { type: CancellationType.NonRefundable },
    ...changes,
    priceInfo: {
      totalPriceRaw: price * 300,
      totalPriceWithDecimals: `€${price * 3}.00`,
      totalPriceDiscountedRaw: price * 300,
      totalPriceDiscountedWithoutDecimals: `€${price * 3}`,
      totalPriceDiscountedWithDecimals: `€${price * 3}.00`,
      pricePerNightAndRoomWithoutDecimals: `€${price}`,
      pricePerNightAndRoomDiscountedRaw: price,
      pricePerNightAndRoomDiscountedWithoutDecimals: `€${price}`,
      excludedChargesIncluded: true,
      savings: { discountPercentage: 0 },
      currency: 'EUR',
      rawPriceScale: 2,
      ...priceInfo,
    },
  };
}

export function aRoom({
  mealPlan = [aMealPlan()],
  numberOfRooms = 1,
  ...changes
}: Partial<HotelDetailRoom> & { numberOfRooms?: number } = {}): HotelDetailRoom {
  const id = changes.id ?? 'double';
  return {
    id,
    images: [],
    descriptions: [],
    mainAmenities: [],
    simpleAmenities: [],
    roomsLeft: 9,
    mealPlan,
    roomOptions: mealPlan.map((option) => {
      const { priceInfo } = option;
      const price = priceInfo.pricePerNightAndRoomDiscountedWithoutDecimals;
      return {
        id,
        name: 'Double room',
        roomsLeft: 9,
        numberOfRooms,
        defaultPrice: RoomPriceType.Standard,
        prices: {
          [RoomPriceType.Standard]: {
            pricePerNightAndRoomRaw: priceInfo.pricePerNightAndRoomDiscountedRaw,
            pricePerNightAndRoomWithoutDecimals: price,
            pricePerNightAndRoomDiscountedRaw: priceInfo.pricePerNightAndRoomDiscountedRaw,
            pricePerNightAndRoomDiscountedWithoutDecimals: price,
          },
        },
        mealPlan: option,
      };
    }),
    ...changes,
  };
}
