import { type Analytics, AnalyticsTrackerApi } from '../../../../core/services/analytics/analyticsTrackerApi';

// What the screens about transfers, rented cars, parkings and tickets tell analytics.

export const AncillaryTrackingEventName = { BookingAncillary: 'booking_ancillary' } as const;

export const AncillaryTrackingEventAction = {
  Shown: 'shown',
  Click: 'click',
  ViewVoucher: 'view_voucher',
  ShareVoucher: 'share_voucher',
  ShownVoucher: 'shown_voucher',
  CopyLocation: 'copy_location',
  CopyPnr: 'copy_PNR',
} as const;

export const AncillaryTrackingResponseCode = { OK: 'ok', KO: 'ko' } as const;

export const AncillaryTrackingProductName = {
  Car: 'car',
  Parking: 'parking',
  London_eye: 'london_eye',
  Transfer: 'transfer',
} as const;

export const AncillaryTransferActions = {
  TransferDetailsClicked: 'TransferDetailsClicked',
  TransferDetailsShown: 'TransferDetailsShown',
  VoucherClicked: 'VoucherClicked',
  VoucherShown: 'VoucherShown',
  VoucherShare: 'VoucherShare',
  VoucherShownError: 'VoucherShownError',
  CopyLocation: 'CopyLocation',
} as const;

export const AncillaryCarRentalActions = {
  CarRentalDetailsClicked: 'CarRentalDetailsClicked',
  CarRentalDetailsShown: 'CarRentalDetailsShown',
  CarRentalPnrCopied: 'CarRentalPnrCopied',
} as const;

export const AncillaryParkingActions = {
  ParkingDetailsClicked: 'ParkingDetailsClicked',
  ParkingDetailsShown: 'ParkingDetailsShown',
  ParkingPnrCopied: 'ParkingPnrCopied',
} as const;

export const AncillaryLondonEyeActions = {
  LondonEyeClicked: 'LondonEyeClicked',
  LondonEyeShown: 'LondonEyeShown',
  LondonEyeShare: 'LondonEyeShare',
  LondonEyeShownError: 'LondonEyeShownError',
} as const;

type AncillaryAction =
  | keyof typeof AncillaryTransferActions
  | keyof typeof AncillaryCarRentalActions
  | keyof typeof AncillaryParkingActions
  | keyof typeof AncillaryLondonEyeActions;

type ValueOf<T> = T[keyof T];

const describe =
  (product: ValueOf<typeof AncillaryTrackingProductName>) =>
  (
    action: ValueOf<typeof AncillaryTrackingEventAction>,
    response: ValueOf<typeof AncillaryTrackingResponseCode> = AncillaryTrackingResponseCode.OK,
  ) => ({ event_action: action, response_code: response, product_name: product });

const transfer = describe(AncillaryTrackingProductName.Transfer);
const car = describe(AncillaryTrackingProductName.Car);
const parking = describe(AncillaryTrackingProductName.Parking);
const londonEye = describe(AncillaryTrackingProductName.London_eye);
const { Click, Shown, ViewVoucher, ShownVoucher, ShareVoucher, CopyLocation, CopyPnr } =
  AncillaryTrackingEventAction;
const { KO } = AncillaryTrackingResponseCode;

export const ancillaryTrackingParameters: Readonly<Record<AncillaryAction, ReturnType<typeof transfer>>> = {
  TransferDetailsClicked: transfer(Click),
  TransferDetailsShown: transfer(Shown),
  VoucherClicked: transfer(ViewVoucher),
  VoucherShown: transfer(ShownVoucher),
  VoucherShownError: transfer(ShownVoucher, KO),
  VoucherShare: transfer(ShareVoucher),
  CopyLocation: transfer(CopyLocation),
  CarRentalDetailsClicked: car(Click),
  CarRentalDetailsShown: car(Shown),
  CarRentalPnrCopied: car(CopyPnr),
  ParkingDetailsClicked: parking(Click),
  ParkingDetailsShown: parking(Shown),
  ParkingPnrCopied: parking(CopyPnr),
  LondonEyeClicked: londonEye(Click),
  LondonEyeShown: londonEye(ShownVoucher),
  LondonEyeShare: londonEye(ShareVoucher),
  LondonEyeShownError: londonEye(ShownVoucher, KO),
};

export function ancillaryEventTracker(
  action: AncillaryAction,
  bookingId: number | string,
  pnr?: string,
  tracker: Pick<Analytics, 'log'> = AnalyticsTrackerApi.getInstance(),
): void {
  void tracker.log(AncillaryTrackingEventName.BookingAncillary, {
    ...ancillaryTrackingParameters[action],
    booking_id: String(bookingId),
    ...(pnr ? { pnr } : {}),
  });
}
