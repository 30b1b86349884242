import { getLocalizedValueFor } from '../../../localization/localize';
import { CustomHeightModal } from '../../../ui/components/sheets/CustomHeightModal';
import { FlightDetail, type TripLocations } from '../../flights/detail/FlightDetail';
import type { FlightTrip } from '../../flights/flightRecords';

type FlightCartTripInfoModalProps = {
  isVisible: boolean;
  height: number;
  flight: FlightTrip | null | undefined;
  locations: TripLocations;
  onClose: () => void;
};

/** The chosen flight once more, without leaving what is being filled in. */
export function FlightCartTripInfoModal({
  isVisible,
  height,
  flight,
  locations,
  onClose,
}: FlightCartTripInfoModalProps) {
  if (!flight) {
    return null;
  }
  return (
    <CustomHeightModal
      isVisible={isVisible}
      height={height}
      headerTitle={getLocalizedValueFor('app.flight.checkout.trip_info.title')}
      close={onClose}
    >
      <FlightDetail flight={flight} locations={locations} />
    </CustomHeightModal>
  );
}
