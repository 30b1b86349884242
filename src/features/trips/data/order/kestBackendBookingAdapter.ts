import { type PlaceId, PlaceIdType, type PlaceImage } from '../../../../core/networking/images/placeImage';
import { type Booking, BookingProductType } from '../../bookingRecords';
import type { BookingOrder, BookingOrderList } from '../bookingOrder';
import type { KestBackendSingleOrderAdapter } from './kestBackendSingleOrderAdapter';

export const areSamePlaceId = (a: PlaceId, b: PlaceId | undefined): boolean =>
  a.type === b?.type && a.value === b.value;

/** For a place without an id. It is asked for as null, and is the same as no other. */
const NO_VALUE = Number.NaN;

/** The place whose picture stands for an order. */
export class BookingPlaceIdAdapter {
  adapt(order: BookingOrder | undefined): PlaceId | undefined {
    const { productType, products } = order?.payload?.order ?? {};
    if (productType === BookingProductType.DynamicPackage || productType === BookingProductType.Hotel) {
      const city = order?.payload.hotels?.[products?.hotels?.[0]?.uniqueId ?? '']?.internalIdCity;
      return { type: PlaceIdType.CityId, value: Number.parseInt(String(city), 10) };
    }
    if (productType === BookingProductType.Flight) {
      const code = products?.flights?.[0]?.legs?.[0]?.arrival?.airport?.code;
      return { type: PlaceIdType.IataCode, value: code ?? NO_VALUE };
    }
    return undefined;
  }
}

/** The booked orders, each with the picture of its destination. */
export class KestBackendBookingAdapter {
  constructor(
    private readonly placeIdAdapter: BookingPlaceIdAdapter,
    private readonly singleOrderAdapter: Pick<KestBackendSingleOrderAdapter, 'adapt'>,
  ) {}

  adaptPlaceIds({ data }: BookingOrderList): PlaceId[] {
    return data.orders.flatMap((order) => this.placeIdAdapter.adapt(order) ?? []);
  }

  adapt({ data }: BookingOrderList, images: PlaceImage[] = []): Booking[] {
    return data.orders.flatMap((order) => {
      const placeId = this.placeIdAdapter.adapt(order);
      const image = placeId && images.find(({ id }) => areSamePlaceId(placeId, id));
      return this.singleOrderAdapter.adapt(order, image) ?? [];
    });
  }
}
