import {
  type AdaptCloudinaryImageToTargetSize,
  BaseCloudinaryConfiguration,
  EcoCloudinaryConfiguration,
  TargetSizeType,
} from '../../../../core/networking/images/adaptCloudinaryImageToTargetSize';
import type { DateToUnixConverter } from '../../../../core/services/dates/dateToUnixConverter';
import type { UnixDate } from '../../../../core/services/dates/timestampAdapter';
import type { UnixDateFormatter } from '../../../../core/services/dates/unixDateFormatter';
import type { UnixDateGenerator } from '../../../../core/services/dates/unixDateGenerator';
import type { BookingHotel, BookingHotelImage, BookingHotelRoom } from '../../bookingRecords';
import type { BookingOrderPayload, HotelInformation, HotelProduct, HotelsById } from '../bookingOrder';
import { addInternationalPrefix } from './ancillaryTexts';

type VacationStay = BookingOrderPayload['order']['vacationStay'];

/** The booked stay. Its days came as text: the date services have to work in UTC, or it begins a day early. */
export class BookingHotelAdapter {
  constructor(
    private readonly dates: Pick<UnixDateGenerator, 'isSameInYears' | 'isSameInMonths' | 'getDaysInBetween'>,
    private readonly dateFormatter: Pick<
      UnixDateFormatter,
      'formatToDay' | 'formatToDayMonthInWords' | 'formatToDayMonthInWordsYear'
    >,
    private readonly dateReader: Pick<DateToUnixConverter, 'convertFromFullDate'>,
    private readonly adaptImage: AdaptCloudinaryImageToTargetSize,
  ) {}

  /** An order shows its first hotel alone. */
  adapt(
    [product]: HotelProduct[],
    hotels: HotelsById | undefined,
    stay: VacationStay,
  ): BookingHotel | undefined {
    const information = product && hotels?.[product.uniqueId];
    return information ? this.adaptHotel(product, information, stay.nights) : undefined;
  }

  private adaptHotel(
    product: HotelProduct,
    information: HotelInformation,
    nights: number | undefined,
  ): BookingHotel {
    const startDate = this.dateReader.convertFromFullDate(product.startDate);
    const endDate = this.dateReader.convertFromFullDate(product.endDate);
    const { address, times, category } = information;
    const { latitude, longitude } = address;
    return {
      id: product.uniqueId,
      confirmationCode: product.pnr.pnr,
      name: information.name,
      description: this.adaptDescription(information),
      startDate,
      endDate,
      dateToDisplay: this.adaptDates(startDate, endDate),
      nights: this.adaptNights(startDate, endDate, nights),
      images: this.adaptImages(information),
      rating: category ? Number.parseFloat(category) : undefined,
      room: this.adaptRoom(product),
      address: {
        city: address.city ?? '',
        fullAddress: this.adaptFullAddress(address),
        coords: { latitude, longitude },
      },
      contact: { phoneNumber: addInternationalPrefix(information.phone), email: information.email },
      checkTimes: {
        checkIn: { from: times.checkInPeriod.from, to: times.checkInPeriod.to },
        checkOut: { from: times.checkOutPeriod.from, to: times.checkOutPeriod.to },
      },
      providerName: information.provider?.name,
    };
  }

  private adaptNights(start: UnixDate, end: UnixDate, nights: number | undefined): number {
    return nights || Math.max(1, this.dates.getDaysInBetween(start, end));
  }

  /** "3 - 7 May 2027": the start says what differs from the end. */
  private adaptDates(start: UnixDate, end: UnixDate): string {
    const { dates, dateFormatter } = this;
    const writeStart = () => {
      if (!dates.isSameInYears(start, end)) {
        return dateFormatter.formatToDayMonthInWordsYear(start);
      }
      return dates.isSameInMonths(start, end)
        ? dateFormatter.formatToDay(start)
        : dateFormatter.formatToDayMonthInWords(start);
    };
    return `${writeStart()} - ${dateFormatter.formatToDayMonthInWordsYear(end)}`;
  }

  private adaptFullAddress({ address, city, country }: HotelInformation['address']): string {
    const street = address ? `${address}, ` : '';
    return street + `${city ?? ''} ${country ?? ''}`.trim();
  }

  private adaptDescription({ descriptions }: HotelInformation): string | undefined {
    return descriptions?.map(({ content }) => content).join('\n');
  }

  private adaptRoom({ rooms }: HotelProduct): BookingHotelRoom {
    const [{ description, mealPlan }] = rooms;
    return {
      name: description,
      mealPlan,
      display: rooms.map(({ id, adultsCount, childrenCount, guests: [guest] }) => ({
        id: String(id),
        adults: adultsCount,
        children: childrenCount,
        bookedTo: guest && `${guest.name} ${guest.lastName}`,
      })),
    };
  }

  private adaptImages({ images }: HotelInformation): BookingHotelImage[] {
    const { CARD, THUMBNAIL } = TargetSizeType;
    return (images ?? []).map(({ title, url, thumbnailUrl }) => ({
      title,
      url: this.adaptImage(url, CARD, BaseCloudinaryConfiguration, false),
      thumbnailUrl: this.adaptImage(thumbnailUrl, THUMBNAIL, EcoCloudinaryConfiguration, false),
    }));
  }
}
