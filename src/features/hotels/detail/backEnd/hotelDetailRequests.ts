/** A call under one of these ids ends the one that still runs under it. */
export const HotelDetailRequestId = {
  Accommodation: 'hotel_detail_accommodation',
  CreatePricing: 'hotel_detail_create_pricing',
  GetPricing: 'hotel_detail_get_pricing',
  CreateCartProductId: 'hotel_detail_create_cart_product_id',
} as const;

/** Why a hotel's rooms have no price. */
export enum HotelDetailRoomPricingError {
  Generic = 0,
  SoldOut = 1,
  /** The last room was lost while it was being chosen. */
  ForceSoldOut = 2,
}

/** Why a chosen room can't be booked. */
export const HotelDetailRoomSelectionError = {
  Generic: 'generic',
  SelectionNotAvailable: 'selection_not_available',
  NoRoomsAvailable: 'no_rooms_available',
} as const;
export type HotelDetailRoomSelectionError =
  (typeof HotelDetailRoomSelectionError)[keyof typeof HotelDetailRoomSelectionError];
