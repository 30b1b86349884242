import { getErrorMessage } from '../../../../core/errorMessage';
import type { PlaceImage } from '../../../../core/networking/images/placeImage';
import type { ErrorMonitoring } from '../../../../core/services/errorMonitoring/errorMonitoringApi';
import { type Booking, type BookingContact, BookingProductType } from '../../bookingRecords';
import type { BookingOrder, BookingOrderPayload, OrderContact } from '../bookingOrder';
import type { BookingAncillariesAdapter } from './bookingAncillariesAdapter';
import type { BookingFlightAdapter } from './bookingFlightAdapter';
import type { BookingHotelAdapter } from './bookingHotelAdapter';
import { getCityName } from './getCityName';

export class BookingContactAdapter {
  adapt({ firstName, lastName, email }: OrderContact): BookingContact {
    return { name: `${firstName ?? ''} ${lastName ?? ''}`.trim(), email };
  }
}

const travellingTypes: readonly string[] = [
  BookingProductType.Flight,
  BookingProductType.Train,
  BookingProductType.DynamicPackage,
];

type Cities = Pick<Booking, 'originCity' | 'destinationCity'>;

/** Where the order leads. Trains come as flights too. */
function adaptCities({ order, airports, hotels }: BookingOrderPayload): Cities {
  const { flights, hotels: stays } = order.products;
  if (travellingTypes.includes(order.productType)) {
    const [{ departure, arrival }] = flights[0].legs;
    return {
      originCity: getCityName(airports[departure.airport.code]),
      destinationCity: getCityName(airports[arrival.airport.code]),
    };
  }
  if (order.productType === BookingProductType.Hotel) {
    const hotel = hotels[stays[0].uniqueId];
    if (!hotel) {
      throw new Error('The hotel of the order is unknown');
    }
    return { destinationCity: hotel.address.city };
  }
  return {};
}

function adaptVerification({ otaVerification }: BookingOrderPayload): Booking['otaVerification'] {
  return otaVerification
    ? { urlLink: otaVerification.verificationMessage?.callToAction?.url ?? '' }
    : undefined;
}

/** One booked order. An order that lacks a part is reported and gives nothing: the others are still shown. */
export class KestBackendSingleOrderAdapter {
  constructor(
    private readonly flightAdapter: Pick<BookingFlightAdapter, 'adapt'>,
    private readonly hotelAdapter: Pick<BookingHotelAdapter, 'adapt'>,
    private readonly contactAdapter: BookingContactAdapter,
    private readonly ancillariesAdapter: Pick<BookingAncillariesAdapter, 'adapt'>,
    private readonly errorMonitoring: Pick<ErrorMonitoring, 'recordErrorByName'>,
  ) {}

  adapt(order: BookingOrder, image?: PlaceImage): Booking | undefined {
    try {
      return this.adaptOrder(order, image);
    } catch (error) {
      void this.errorMonitoring.recordErrorByName('BookingAdaptingFailure', {
        orderId: String(order?.orderId),
        productType: String(order?.payload?.order?.productType),
        error: getErrorMessage(error),
      });
      return undefined;
    }
  }

  private adaptOrder(bookingOrder: BookingOrder, image: PlaceImage | undefined): Booking {
    const { payload } = bookingOrder;
    const { order } = payload;
    const { products, passengers } = order;
    return {
      id: bookingOrder.orderId,
      isUpcoming: bookingOrder.isLive,
      image,
      contact: this.contactAdapter.adapt(order.contact),
      status: payload.statusForCustomer,
      productType: order.productType,
      language: order.language,
      startJourneyDate: bookingOrder.startJourneyDate,
      endJourneyDate: bookingOrder.endJourneyDate,
      ...adaptCities(payload),
      passengers: passengers.length,
      flight: this.flightAdapter.adapt(products.flights, passengers, bookingOrder),
      hotel: this.hotelAdapter.adapt(products.hotels, payload.hotels, order.vacationStay),
      ancillaries: this.ancillariesAdapter.adapt(payload),
      cancellationPolicy:
        order.productType === BookingProductType.Hotel
          ? products.hotels[0]?.rooms?.[0]?.cancelPenalties
          : undefined,
      otaVerification: adaptVerification(payload),
    };
  }
}
