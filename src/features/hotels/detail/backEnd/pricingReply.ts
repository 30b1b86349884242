import { isRecord } from '../../../../core/isRecord';
import { isDateText } from '../../../../core/services/dates/isDateText';

/** Whole numbers in units of ten to the minus `scale`, for the whole stay and all rooms of the rate. */
export type ScaledAmount = number;

export type RatePriceReply = {
  fullPrice: ScaledAmount;
  customerPrice: ScaledAmount;
  /** To be paid at the hotel. */
  excludedCharges?: { amount: ScaledAmount } | null;
  excludedChargesIncluded: boolean;
  discounts: { amount?: ScaledAmount; type?: string }[];
};

/** The kind of a period in which cancelling costs nothing. */
export const FREE_CANCELLATION = 'FREE_CANCELLATION';

export type CancellationPeriodReply = {
  type: string;
  range: { from: string };
  /** In hundredths of the currency, whatever the scale. A free period needs none. */
  amount?: number | null;
};

export type RoomPromotionReply = { type: string; label: string; description?: string };

export type RateReply = {
  id: string;
  /** A key of `prices`. */
  defaultPrice: string;
  prices: Record<string, RatePriceReply>;
  accommodationRate: {
    /** One for each room that is booked. */
    rooms: { id: string; name: string; roomsLeft: number; provider: { id: string } }[];
    maxOccupancy?: number | null;
    mealPlan: { id: string };
    cancellationInfo: CancellationPeriodReply[];
    promotions?: RoomPromotionReply[] | null;
  };
};

export type RoomContentReply = {
  id: string;
  images?: string[];
  descriptions?: string[];
  amenities?: { id: string; label: string }[] | null;
  distribution?: { size?: number | null; bedrooms?: number | null; baths?: number | null } | null;
};

export type GetPricingResponse = {
  amountInfo: { currency: string; scale: number };
  proposal: { rates: RateReply[] };
  staticData: { rooms: RoomContentReply[] };
};

// A missing amount would be shown as 0.

const isPrice = (price: unknown): price is RatePriceReply =>
  isRecord(price) &&
  Number.isFinite(price.fullPrice) &&
  Number.isFinite(price.customerPrice) &&
  (!price.excludedCharges ||
    (isRecord(price.excludedCharges) && Number.isFinite(price.excludedCharges.amount))) &&
  Array.isArray(price.discounts) &&
  price.discounts.every((discount) => isRecord(discount) && Number.isFinite(discount.amount ?? 0));

const isCancellationPeriod = (period: unknown): boolean =>
  isRecord(period) &&
  isRecord(period.range) &&
  typeof period.range.from === 'string' &&
  (period.type === FREE_CANCELLATION || (Number.isFinite(period.amount) && isDateText(period.range.from)));

const isAbsentOr = (isGood: (entry: unknown) => boolean, list: unknown): boolean =>
  (list ?? undefined) === undefined || (Array.isArray(list) && list.every(isGood));

const isTextEntry = (entry: unknown) => typeof entry === 'string';

const isRoomContent = (room: unknown): room is RoomContentReply =>
  isRecord(room) &&
  isAbsentOr(isTextEntry, room.images) &&
  isAbsentOr(isTextEntry, room.descriptions) &&
  isAbsentOr(isRecord, room.amenities);

function isRate(rate: unknown): rate is RateReply {
  if (!isRecord(rate) || !isRecord(rate.prices) || !isRecord(rate.accommodationRate)) {
    return false;
  }
  const { rooms, mealPlan, cancellationInfo, promotions } = rate.accommodationRate;
  const price = rate.prices[String(rate.defaultPrice)];
  return (
    isPrice(price) &&
    // Nobody sells a room for nothing.
    price.customerPrice > 0 &&
    Array.isArray(rooms) &&
    isRecord(rooms[0]) &&
    typeof rooms[0].name === 'string' &&
    isRecord(mealPlan) &&
    Boolean(mealPlan.id) &&
    Array.isArray(cancellationInfo) &&
    cancellationInfo.every(isCancellationPeriod) &&
    isAbsentOr(isRecord, promotions)
  );
}

/** One of the prices beside the one that is charged costs itself alone. */
const readRate = (rate: RateReply): RateReply => ({
  ...rate,
  prices: Object.fromEntries(Object.entries(rate.prices).filter(([, price]) => isPrice(price))),
});

function isPricing(body: unknown): body is GetPricingResponse {
  return (
    isRecord(body) &&
    isRecord(body.amountInfo) &&
    typeof body.amountInfo.currency === 'string' &&
    Number.isInteger(body.amountInfo.scale) &&
    isRecord(body.proposal) &&
    Array.isArray(body.proposal.rates) &&
    isRecord(body.staticData) &&
    Array.isArray(body.staticData.rooms)
  );
}

/**
 * Tells the prices of rooms from anything else. A rate that can't be read is left out, rather than shown with a
 * wrong price or hiding all the others; only when none can be read, the reply counts as a failure.
 */
export function readPricingReply(
  body: unknown,
  reportUnreadable: (count: number) => void,
): GetPricingResponse {
  if (!isPricing(body)) {
    throw new Error('The reply holds no prices of rooms');
  }
  const { rates } = body.proposal;
  const readable = rates.filter(isRate).map(readRate);
  if (readable.length < rates.length) {
    reportUnreadable(rates.length - readable.length);
    if (readable.length === 0) {
      throw new Error('No rate of the reply can be read');
    }
  }
  // A room without its pictures and words can be booked all the same.
  const rooms = body.staticData.rooms.filter(isRoomContent);
  return {
    ...body,
    proposal: { ...body.proposal, rates: readable },
    staticData: { ...body.staticData, rooms },
  };
}
