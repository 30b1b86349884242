/*
 * Shapes the parameters of the hotel detail events out of tracking ids, hotel data and rooms. The
 * functions send nothing and read no store: all they need comes in as arguments, and the tracking
 * helper logs what they return. Each picks from the ids just the fields its event carries. Rates
 * take the longest way, through describeRoomOption, which joins a room and one of its meal plans
 * into a flat record.
 */
import type { HotelDetailState } from '../../../../core/stores/hotelDetailStore';
import type { HotelPromotion } from '../../cards/hotelCard';
import type { HotelDetailRoom, RoomMealPlan, RoomSelection } from '../../hotelDetailRecords';
import { PromotionType } from '../../promotionType';
import {
  describeCancellationForAnalytics,
  describeMealPlanForAnalytics,
  HotelDetailEventLabels,
  HotelDetailProductCategories,
  HotelDetailScreenNames,
} from './hotelDetailEvents';

/**
 * Taken from the store's state, so a renamed id shows up here as a type error.
 */
type TrackingIds = HotelDetailState['trackingIds'];

const REVIEWS_PROVIDER = 'TRUST_YOU';

/**
 * Gives the charges that the traveller still has to pay, or null where they are included or
 * unknown. With '€12.50' as the amount with decimals, the result is '€12.50' if
 * excludedChargesIncluded is false and null if it is true.
 */
function describeTaxes({ excludedChargesIncluded, excludedCharges }: RoomMealPlan['priceInfo']) {
  return excludedChargesIncluded ? null : (excludedCharges?.amountWithDecimals ?? null);
}

/**
 * Describes one rate; the room's own fields are repeated for each of its meal plans. The four
 * flags test the same savingsType, and all are false when it is none of theirs. A room without
 * main amenities sends an empty string, not null. Prices and currency are passed on as they come.
 */
const describeRoomOption = (
  { appSearchId, productDetailKey, productDetailRoomKey }: TrackingIds,
  internalHotelId: number,
  room: HotelDetailRoom,
  { id, providerId, cancellationPolicy, priceInfo }: RoomMealPlan,
) => ({
  appSearchId,
  productDetailKey,
  productDetailRoomKey,
  roomId: room.id,
  internalHotelId,
  providerId,
  amenities: room.mainAmenities.map(({ type }) => type).join(','),
  cancellationPolicy: describeCancellationForAnalytics(cancellationPolicy.type),
  mealPlanClass: describeMealPlanForAnalytics(id),
  selVaneFlag: priceInfo.savings.savingsType === PromotionType.Selvane,
  vmhFlag: priceInfo.savings.savingsType === PromotionType.VelamaskHotels,
  flashSalesFlag: priceInfo.savings.savingsType === PromotionType.FlashSales,
  appOnlyPriceFlag: priceInfo.savings.savingsType === PromotionType.AppOnlyPrice,
  taxesAmount: describeTaxes(priceInfo),
  imageGallery: room.images.length > 0,
  totalPrice: priceInfo.totalPriceDiscountedWithDecimals,
  totalStrikeThroughPrice: priceInfo.totalPriceWithDecimals,
  currency: priceInfo.currency,
});

/** The parameters of each event, named as the reports expect them. */
const builders = {
  // Several deals are joined by commas, as in 'FLASH_SALES,FLASH_SALES' for two of that type,
  // without removing duplicates. No deals make an empty string, which || turns into null.
  buildLogDetailScreenShownParameters: (
    { appSearchId, productDetailKey, responseCode, clickId }: TrackingIds,
    promotions: readonly HotelPromotion[] = [],
  ) => ({
    appSearchId,
    productDetailKey,
    responseCode,
    clickId,
    dealsType: promotions.map(({ promotionType }) => promotionType).join(',') || null,
    providerReviews: REVIEWS_PROVIDER,
  }),
  // The screen name is fixed to the hotel page, while the label is left to the caller. Its
  // counterpart for room selection below fixes both.
  buildLogDetailScreenCtaClickedParameters: (
    { appSearchId, productDetailKey }: TrackingIds,
    eventAction: string,
    eventLabel: string,
  ) => ({
    appSearchId,
    productDetailKey,
    app_screen_name: HotelDetailScreenNames.HotelDetail,
    product_category: HotelDetailProductCategories.Hotel,
    event_label: eventLabel,
    event_action: eventAction,
  }),
  buildLogDetailContinueClickedParams: ({ appSearchId, productDetailKey, responseCode }: TrackingIds) => ({
    appSearchId,
    productDetailKey,
    responseCode,
  }),
  // Counts rooms and rates apart: rooms with 2 and 1 meal plans give roomQty 2 and roomOptionQty
  // 3. The sum starts at 0, so an empty list is no error.
  buildLogRoomSelectionScreenShownParameters: (
    { appSearchId, productDetailKey, productDetailRoomKey }: TrackingIds,
    rooms: readonly HotelDetailRoom[],
  ) => ({
    appSearchId,
    productDetailKey,
    productDetailRoomKey,
    roomQty: rooms.length,
    roomOptionQty: rooms.reduce((count, { mealPlan }) => count + mealPlan.length, 0),
  }),
  // Returns one flat list in the order of the rooms and, within a room, of its meal plans. A room
  // without meal plans adds nothing to it.
  buildLogRoomsOptionsShownParameters: (
    trackingIds: TrackingIds,
    internalHotelId: number,
    rooms: readonly HotelDetailRoom[],
  ) =>
    rooms.flatMap((room) =>
      room.mealPlan.map((option) => describeRoomOption(trackingIds, internalHotelId, room, option)),
    ),
  buildLogRoomSelectionScreenCtaClickedParameters: (
    { appSearchId, productDetailKey }: TrackingIds,
    eventAction: string,
  ) => ({
    appSearchId,
    productDetailKey,
    app_screen_name: HotelDetailScreenNames.RoomSelection,
    product_category: HotelDetailProductCategories.Hotel,
    event_label: HotelDetailEventLabels.Click,
    event_action: eventAction,
  }),
  // Carries actionId, which the other builders leave out, and drops productDetailKey. The deal is
  // that of the chosen meal plan, or null where its savings have no type.
  buildLogRoomSelectionClickedParameters: (
    { appSearchId, productDetailRoomKey, actionId }: TrackingIds,
    { room, mealPlan }: RoomSelection,
  ) => ({
    appSearchId,
    productDetailRoomKey,
    actionId,
    roomId: room.id,
    dealsTypeSelected: mealPlan.priceInfo.savings.savingsType ?? null,
  }),
  buildLogModalShownParameters: (
    { appSearchId, productDetailKey }: TrackingIds,
    screenName: string,
    eventAction: string,
  ) => ({ appSearchId, productDetailKey, app_screen_name: screenName, event_action: eventAction }),
  // Has the parameters of the opening event plus the label, which tells a close from other taps in
  // the modal.
  buildLogModalCtaClickedParameters: (
    { appSearchId, productDetailKey }: TrackingIds,
    screenName: string,
    eventAction: string,
    eventLabel: string,
  ) => ({
    appSearchId,
    productDetailKey,
    app_screen_name: screenName,
    event_label: eventLabel,
    event_action: eventAction,
  }),
};

/**
 * Gives out the same object at each call. That is harmless as long as the builders keep no state.
 * The function form lets it be injected like the other dependencies.
 */
export const hotelDetailTrackingHelperParameterBuilder = () => builders;
export type HotelDetailTrackingHelperParameterBuilder = typeof hotelDetailTrackingHelperParameterBuilder;
