import { useMemo } from 'react';
import { BookingNavigationHelper } from '../../../../navigation/helpers/bookingNavigationHelper';
import type { Booking, BookingAncillaries } from '../../bookingRecords';
import { adaptAncillaryPnr } from '../../data/order/ancillaryTexts';
import { ancillaryEventTracker } from './ancillaryEventTracker';

/** Each opens its own screen. */
export type AncillariesWithActions = {
  [Kind in keyof BookingAncillaries]: BookingAncillaries[Kind] & { onPress: () => void };
};

const withAction = <T>(ancillary: T | undefined, onPress: (ancillary: T) => void) =>
  ancillary && { ...ancillary, onPress: () => onPress(ancillary) };

export function useAncillaries({
  id,
  ancillaries,
}: Pick<Booking, 'id' | 'ancillaries'>): AncillariesWithActions | undefined {
  return useMemo(
    () =>
      ancillaries && {
        transfer: withAction(ancillaries.transfer, ({ pnr, supplierPnr }) => {
          BookingNavigationHelper.navigateToBookingAncillaryTransfer(id);
          ancillaryEventTracker(
            'TransferDetailsClicked',
            id,
            adaptAncillaryPnr({ pnr, pnrSystem: supplierPnr }),
          );
        }),
        carRental: withAction(ancillaries.carRental, ({ pnr }) => {
          BookingNavigationHelper.navigateToBookingAncillaryRentalCar(id);
          ancillaryEventTracker('CarRentalDetailsClicked', id, pnr);
        }),
        parking: withAction(ancillaries.parking, ({ pnr }) => {
          BookingNavigationHelper.navigateToBookingAncillaryParking(id);
          ancillaryEventTracker('ParkingDetailsClicked', id, pnr);
        }),
        londonEye: withAction(ancillaries.londonEye, () => {
          BookingNavigationHelper.navigateToLondonEyeTicket(id);
          ancillaryEventTracker('LondonEyeClicked', id);
        }),
      },
    [id, ancillaries],
  );
}
