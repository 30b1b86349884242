/** The hotel of a detail page: what the result list knew of it, then what was loaded. */
export type HotelDetailData = { staticData?: object; dynamicData?: object };

export type HotelDetailRoom = { id: string };

export type RoomsPricing = { rooms: HotelDetailRoom[] };

export type RoomSelection = { room: HotelDetailRoom; mealPlan: object };
