import type { DateToUnixConverter } from '../../../../core/services/dates/dateToUnixConverter';
import type { UnixDate } from '../../../../core/services/dates/timestampAdapter';
import type { UnixDateGenerator } from '../../../../core/services/dates/unixDateGenerator';
import {
  type BookingFlightBoardingPass,
  type BookingFlightBoardingPassDocument,
  type BookingFlightCheckIn,
  type BookingFlightCheckInAirline,
  type BookingFlightManualCheckInfo,
  BookingFlightBoardingPassStatus as Status,
} from '../../bookingRecords';
import {
  type AirlinesByCode,
  Articles,
  BoardingPassDeliveryStatusResponse,
  BoardingPassDocumentType,
  type BookedHop,
  type BookedLeg,
  type BookingOrder,
} from '../bookingOrder';
import { type IsCheckInActive, isCheckInActive } from './isCheckInActive';

/** Without a promised time the passes are expected 20 hours before the departure. */
const DELIVERY_BEFORE_DEPARTURE_MINUTES = 1200;

const deliveryStatuses: Readonly<Partial<Record<string, Status>>> = {
  [BoardingPassDeliveryStatusResponse.NoDocuments]: Status.MissingInfo,
  [BoardingPassDeliveryStatusResponse.Processing]: Status.Processing,
  [BoardingPassDeliveryStatusResponse.Error]: Status.Error,
  [BoardingPassDeliveryStatusResponse.Delivered]: Status.Done,
};

/** The check-in of a leg: the automatic one, and what the traveller needs to do it with the airline. */
export class BookingFlightCheckInAdapter {
  /** Both date services work in the device's time zone. */
  constructor(
    private readonly dateReader: Pick<DateToUnixConverter, 'convertFromFullDate'>,
    private readonly dates: Pick<UnixDateGenerator, 'now' | 'isAfter' | 'subtractMinutes'>,
    private readonly isActive: IsCheckInActive = isCheckInActive,
  ) {}

  adapt(leg: BookedLeg, order: BookingOrder): BookingFlightCheckIn {
    const hasBoughtProduct = this.hasBoughtProduct(order);
    const status = this.getStatus(leg, order);
    return {
      isActive: this.isActive(leg, order),
      hasBoughtProduct,
      status,
      fillDocsUrl: order.payload.webCheckInRequiredInfo?.documentsFormUrl,
      boardingPass:
        hasBoughtProduct && status !== Status.Error ? this.adaptBoardingPass(leg, status) : undefined,
      manualCheckInfo: this.adaptManualCheckInfo(leg, order.payload.airlines),
    };
  }

  private hasBoughtProduct({ payload }: BookingOrder): boolean {
    return payload.order.products.articles.some(({ type }) => type === Articles.WebCheckIn);
  }

  /** Whether documents are missing is told by the form for them; without a form they are being worked on. */
  private getStatus(leg: BookedLeg, { payload }: BookingOrder): Status {
    const { boardingPassDeliveryStatus = '' } = leg.boardingPassDeliveryInfo ?? {};
    const status = deliveryStatuses[boardingPassDeliveryStatus] ?? Status.None;
    if (status !== Status.MissingInfo && status !== Status.Processing) {
      return status;
    }
    if (payload.webCheckInRequiredInfo?.documentsFormUrl) {
      return Status.MissingInfo;
    }
    return this.isAfterBoardingPassDeliveryDate(leg) ? Status.Error : Status.Processing;
  }

  private isAfterBoardingPassDeliveryDate(leg: BookedLeg): boolean {
    return this.dates.isAfter(this.dates.now(), this.getBoardingPassDeliveryDate(leg));
  }

  private getBoardingPassDeliveryDate({ boardingPassDeliveryInfo, departure }: BookedLeg): UnixDate {
    const estimatedTime = boardingPassDeliveryInfo?.estimatedTime;
    return estimatedTime
      ? this.dateReader.convertFromFullDate(estimatedTime)
      : this.dates.subtractMinutes(
          this.dateReader.convertFromFullDate(departure.date),
          DELIVERY_BEFORE_DEPARTURE_MINUTES,
        );
  }

  private adaptBoardingPass(leg: BookedLeg, status: Status): BookingFlightBoardingPass {
    return {
      estimatedTime: this.getBoardingPassDeliveryDate(leg),
      passengers: status === Status.Done ? this.adaptPassengers(leg.hops[0]) : undefined,
    };
  }

  private adaptPassengers({ boardingPasses }: BookedHop): BookingFlightBoardingPassDocument[] | undefined {
    return boardingPasses?.map(({ name, lastName, downloadUrls }) => ({
      name: `${name} ${lastName}`,
      boardingPassDocUrl: downloadUrls.find(({ type }) => type === BoardingPassDocumentType.Pdf)?.url,
    }));
  }

  private adaptManualCheckInfo(
    { hops: [{ hopFlight }], webCheckinOnLineProcedure }: BookedLeg,
    airlines: AirlinesByCode,
  ): BookingFlightManualCheckInfo {
    const { airlineId, operatorAirlineId } = hopFlight;
    const { pnr, surname, ibeEmail } = webCheckinOnLineProcedure.dataForManualCheckIn ?? {};
    return {
      airline: this.adaptAirline(airlineId, airlines),
      operatorAirline:
        operatorAirlineId === airlineId ? undefined : this.adaptAirline(operatorAirlineId, airlines),
      pnr,
      surname,
      email: ibeEmail,
    };
  }

  private adaptAirline(
    code: string | undefined,
    airlines: AirlinesByCode,
  ): BookingFlightCheckInAirline | undefined {
    if (!code) {
      return undefined;
    }
    const { name, urls } = airlines[code] ?? {};
    return { code, name, url: urls?.checkInUrl };
  }
}
