export const HotelDetailConstants = { mainGalleryHeight: 360 } as const;
