/** A trip as the trips list shows it. */
export type TripListItem = { id: number; isUpcoming: boolean };

export type TripDetailsItem = { orderId: number; isUpcoming: boolean };

/** A downloaded document; `rawData` is its content as base64 text. */
export type TravelDocument = { title: string; rawData: string };
