import type { DateToUnixConverter } from '../../../../core/services/dates/dateToUnixConverter';
import {
  type BookingAncillaries,
  type BookingCarRental,
  type BookingLondonEye,
  type BookingParking,
  type BookingTransfer,
  CarRentalFuelPolicy,
} from '../../bookingRecords';
import {
  type Article,
  ArticleDescriptionItemType,
  type ArticleDetails,
  ArticleMultimediaItemType,
  Articles,
  ArticlesCode,
  type BookingOrderPayload,
  type CarProduct,
  CarRentalFuelPolicyResponse,
  type LondonEyeProduct,
  type OrderPassenger,
  type ParkingArticle,
  type TransferProduct,
} from '../bookingOrder';
import { adaptAncillaryPnr, addInternationalPrefix, urlSanitizer } from './ancillaryTexts';

type DateReader = Pick<DateToUnixConverter, 'convertFromFullDate'>;

const fuelPolicies: Readonly<Partial<Record<string, CarRentalFuelPolicy>>> = {
  [CarRentalFuelPolicyResponse.NotAvailable]: CarRentalFuelPolicy.MultipleOptions,
  [CarRentalFuelPolicyResponse.Undefined]: CarRentalFuelPolicy.MultipleOptions,
  [CarRentalFuelPolicyResponse.FullToFull]: CarRentalFuelPolicy.FullToFull,
  [CarRentalFuelPolicyResponse.FreeTank]: CarRentalFuelPolicy.FreeTank,
  [CarRentalFuelPolicyResponse.PrepayNoRefund]: CarRentalFuelPolicy.PrepayNoRefund,
  [CarRentalFuelPolicyResponse.PrepayWithRefund]: CarRentalFuelPolicy.PrepayWithRefund,
};

export class TransferAdapter {
  adapt(transfer: TransferProduct): BookingTransfer {
    const { localSupplier, destination } = transfer;
    return {
      pnr: transfer.pnr,
      supplier: localSupplier?.name,
      supplierPnr: localSupplier?.pnr,
      emergencyPhoneNumber: addInternationalPrefix(transfer.emergencyPhoneNumber),
      reconfirmationPhoneNumber: addInternationalPrefix(transfer.reconfirmationPhoneNumber),
      destination: destination && { name: destination.name, address: destination.address },
      transferTime: transfer.transferTimeMinutes,
      transferDescription: transfer.type,
      voucherLink: transfer.voucherLink,
    };
  }
}

export class CarAdapter {
  constructor(private readonly dates: DateReader) {}

  adapt({ pickup, dropoff, supplier, pnr, driver, vehicle }: CarProduct): BookingCarRental {
    // Not shown, but a car without it is incomplete like one without any other field.
    urlSanitizer(vehicle.smallPictureUrl);
    return {
      pickup: this.adaptPoint(pickup),
      dropoff: this.adaptPoint(dropoff),
      supplierInfo: { logoUrl: urlSanitizer(supplier.logoUrl), name: supplier.name },
      pnr: adaptAncillaryPnr(pnr),
      driverName: `${driver.name} ${driver.surname}`,
      vehicleInfo: {
        name: vehicle.name,
        seats: vehicle.seats,
        doors: vehicle.doors,
        fuelPolicy: fuelPolicies[vehicle.fuelPolicy],
        largePictureUrl: urlSanitizer(vehicle.largePictureUrl),
      },
    };
  }

  private adaptPoint({ date, name }: CarProduct['pickup']): BookingCarRental['pickup'] {
    return { date: this.dates.convertFromFullDate(date), locationName: name };
  }
}

export class ParkingAdapter {
  constructor(private readonly dates: DateReader) {}

  adapt(article: ParkingArticle, { descriptions, multimedia }: ArticleDetails): BookingParking {
    return {
      location: descriptions[ArticleDescriptionItemType.GroupAirport].text,
      locationDetail: descriptions[ArticleDescriptionItemType.Label].text,
      from: this.dates.convertFromFullDate(article.startDate),
      to: this.dates.convertFromFullDate(article.endDate),
      supplierInfo: {
        logoUrl: urlSanitizer(multimedia[ArticleMultimediaItemType.GroupLogo].url),
        name: descriptions[ArticleDescriptionItemType.GroupLabel].text,
      },
      pnr: adaptAncillaryPnr(article.pnr),
      spaces: article.quantity.toString(),
    };
  }
}

export class LondonEyeAdapter {
  adapt([{ ticketsUrl }]: LondonEyeProduct[], passengers: OrderPassenger[]): BookingLondonEye {
    return { ticketsUrl, numberOfPassengers: passengers.length };
  }
}

const isParking = (article: Article): article is ParkingArticle => article.type === Articles.Parking;

/** What was booked beside flight and hotel. */
export class BookingAncillariesAdapter {
  constructor(
    private readonly transferAdapter: TransferAdapter,
    private readonly carAdapter: CarAdapter,
    private readonly parkingAdapter: ParkingAdapter,
    private readonly londonEyeAdapter: LondonEyeAdapter,
  ) {}

  adapt({ order, articles }: BookingOrderPayload): BookingAncillaries | undefined {
    const { transfer, cars, articles: bought, londonEye } = order.products;
    const [car] = cars;
    const parking = bought.find(isParking);
    const parkingDetails = articles?.[ArticlesCode.Parking];
    const ancillaries: BookingAncillaries = {
      transfer: transfer ? this.transferAdapter.adapt(transfer) : undefined,
      carRental: car ? this.carAdapter.adapt(car) : undefined,
      parking: parking && parkingDetails ? this.parkingAdapter.adapt(parking, parkingDetails) : undefined,
      londonEye: londonEye?.length ? this.londonEyeAdapter.adapt(londonEye, order.passengers) : undefined,
    };
    return Object.values(ancillaries).some(Boolean) ? ancillaries : undefined;
  }
}
