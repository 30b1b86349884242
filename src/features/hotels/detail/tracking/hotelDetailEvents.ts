/*
 * Holds the vocabulary of the hotel detail analytics: names of events, actions, labels, screens
 * and product categories. The tracking code takes its strings from here, so a changed value
 * changes what is sent. Two functions at the end turn a meal plan id and a cancellation type into
 * the words for reports, with a common fallback for values they don't know.
 */
import { CancellationType, RoomMealPlanTypes } from '../roomVocabulary';

export const HotelDetailEventNames = {
  DetailShown: 'hdp_detail_shown',
  DetailClicked: 'hdp_detail_clicked',
  RoomSelectionShown: 'hdp_room_selection_shown',
  RoomSelectionClicked: 'hdp_room_selection_clicked',
  ModalShown: 'hdp_modal_shown',
  ModalCtaClicked: 'hdp_modal_cta',
  DetailCtaClicked: 'hdp_detail_cta',
  RoomSelectionCtaClicked: 'hdp_room_selection_cta',
  RoomDetailShown: 'hdp_rooms_detail_shown',
} as const;

/**
 * Says which part of a screen an event is about; it travels as event_action beside the event's
 * name.
 */
export const HotelDetailEventActions = {
  HotelGallery: 'hotel_gallery',
  HotelRating: 'hotel_rating',
  HotelDetails: 'hotel_details',
  HotelAddress: 'hotel_address',
  HotelFacilities: 'hotel_facilities',
  HotelError: 'error',
  SoldOut: 'sold_out',
  SoldOutFooter: 'sold_out_footer',
  RoomGallery: 'room_gallery',
  RoomDetails: 'room_details',
  Quotation: 'quotation',
  RoomNotAvailable: 'room_not_available',
  CancellationPolicy: 'cancel_policy',
  TaxFees: 'tax_fees',
  ShowMoreRooms: 'show_more_rooms',
  ChangeRoom: 'change_room',
} as const;
/**
 * The type bears the name of the constant, so one import serves for both. It is the union of the
 * values, such as 'hotel_gallery' or 'error', and not of the keys.
 */
export type HotelDetailEventActions = (typeof HotelDetailEventActions)[keyof typeof HotelDetailEventActions];

export const HotelDetailEventLabels = {
  Close: 'close',
  Retry: 'retry',
  BackToResults: 'back_results',
  ChangeDates: 'change_dates',
  BackToHotelDetails: 'back_hotel_details',
  /** The blank belongs to it: reports group by the whole text. */
  ChangeRoom: 'change_room ',
  Click: 'click',
} as const;
export type HotelDetailEventLabels = (typeof HotelDetailEventLabels)[keyof typeof HotelDetailEventLabels];

export const HotelDetailScreenNames = {
  HotelDetail: 'Hotel_Detail',
  RoomSelection: 'Room_Selection',
} as const;
export type HotelDetailScreenNames = (typeof HotelDetailScreenNames)[keyof typeof HotelDetailScreenNames];

export const HotelDetailProductCategories = { Hotel: 'Hotel', Dp: 'DP' } as const;

/**
 * Sent in place of an unlisted value, so that reports see one fixed word. The meal plan
 * 'HALF_BOARD' passes through unchanged, while 'BRUNCH' becomes 'UNKNOWN'.
 */
const UNKNOWN = 'UNKNOWN';

/** Boards and policies of later back ends are told apart by nobody. */
export const describeMealPlanForAnalytics = (mealPlanId: string): string =>
  Object.values<string>(RoomMealPlanTypes).includes(mealPlanId) ? mealPlanId : UNKNOWN;

/**
 * Unlike meal plans, which are sent under their own id, cancellation types are translated. The
 * type Record<string, string> allows a lookup with any string, so a miss has to be handled by the
 * reader.
 */
const cancellationPolicies: Readonly<Record<string, string>> = {
  [CancellationType.Refundable]: 'FREE',
  [CancellationType.NonRefundable]: 'NO_REFUNDABLE',
};

/**
 * A type without an entry yields undefined in the lookup, which ?? turns into the fallback.
 */
export const describeCancellationForAnalytics = (type: string): string =>
  cancellationPolicies[type] ?? UNKNOWN;
