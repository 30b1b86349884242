import { useEffect } from 'react';
import { flightStore } from '../../../core/stores/flightStore';
import { getLocalizedValueFor } from '../../../localization/localize';
import { CustomHeightModal } from '../../../ui/components/sheets/CustomHeightModal';
import type { CheckoutFlight } from '../checkoutFlight';
import { LegDisplayFormatter } from '../offer/legDisplayFormatter';
import { flightFunnelTrackingHelper } from '../tracking/flightFunnelTrackingHelper';
import {
  FlightFunnelTrackingAppScreen,
  FlightFunnelTrackingPageSection,
  FlightFunnelTrackingParam as Param,
} from '../tracking/flightFunnelTrackingVocabulary';
import { FlightDetail, type TripLocations } from './FlightDetail';
import { FlightDetailSinglePriceElement } from './FlightDetailPriceSummarySection';
import { ShareButton } from './ShareButton';

type FlightDetailModalProps = {
  isVisible: boolean;
  height: number;
  flight?: CheckoutFlight | null;
  searchID?: string;
  locations: TripLocations;
  numberOfTravellers: number;
  /** The same search on the web. */
  shareUrl: string;
  onContinue: (priceType: string) => void;
  onClose: () => void;
};

/** An offer in full, with the way on to its checkout. */
export function FlightDetailModal({
  isVisible,
  height,
  flight,
  searchID,
  locations,
  numberOfTravellers,
  shareUrl,
  onContinue,
  onClose,
}: FlightDetailModalProps) {
  useEffect(() => {
    if (isVisible) {
      const { searchId, appSearchId, clickId } = flightStore.getState();
      flightFunnelTrackingHelper.logPageShown(
        FlightFunnelTrackingAppScreen.FlightDetails,
        searchId,
        appSearchId,
        {
          [Param.ClickId]: clickId,
          [Param.PageSection]: FlightFunnelTrackingPageSection.FlightDetails,
        },
      );
    }
  }, [isVisible]);

  if (!flight) {
    return null;
  }
  const title = getLocalizedValueFor('app.flight.results.detail.title');
  return (
    <CustomHeightModal
      isVisible={isVisible}
      height={height}
      headerTitle={title}
      headerRightItem={
        shareUrl !== '' && (
          <ShareButton
            title={title}
            message={LegDisplayFormatter.getFlightDetailShareMessage(
              flight,
              locations,
              numberOfTravellers,
              shareUrl,
            )}
            trackEventTitle="flight_detail"
            trackParameters={{ searchID }}
          />
        )
      }
      bottomAnchoredElement={
        <FlightDetailSinglePriceElement
          flight={flight}
          numberOfTravellers={numberOfTravellers}
          onContinue={onContinue}
        />
      }
      close={onClose}
    >
      <FlightDetail flight={flight} locations={locations} />
    </CustomHeightModal>
  );
}
