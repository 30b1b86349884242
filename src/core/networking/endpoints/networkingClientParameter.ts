/** In a path the key is the placeholder as it is written there, such as ":cartId" or "{hotelId}". */
export type NetworkingClientParameter = { key: string; value: string | number | boolean };

/** Placeholders that stand for a whole segment of a path. */
export const NetworkingClientParameters = {
  CartId: ':cartId',
  OrderId: ':orderId',
  ResourcePath: ':resourcePath',
  SearchId: ':searchId',
} as const;
