/*
 * Picks one of two check-in components for a leg and sets it in a padded section. Two optional
 * check-in records arrive side by side: the legacy one decides the branch and feeds the first
 * component, the newer-style one feeds the second.
 */
import { StyleSheet, View } from 'react-native';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import type { BookingFlightCheckIn } from '../../bookingRecords';
import type { LegWithItinerary } from '../../timeline/flights/associateLegacyLegsWithItineraries';
import type { TripCheckInInfo, TripDetailsItem } from '../../tripRecords';
import { WebCheckInCallToAction } from './WebCheckInCallToAction';
import { WebCheckInZorvellLegacyCallToAction } from './WebCheckInZorvellLegacyCallToAction';

type Props = {
  tripDetails: TripDetailsItem;
  legWithItinerary: LegWithItinerary;
  checkInInfo?: TripCheckInInfo;
  legacyCheckInInfo?: BookingFlightCheckIn;
};

/** The check-in of a leg: by the service that was bought, or else on the airline's site. */
export function BookingTripFlightCheckInCardSectionContainer({
  tripDetails,
  legWithItinerary,
  checkInInfo,
  legacyCheckInInfo,
}: Props) {
  // Missing legacy info counts as not bought, and the test also narrows it to the defined value
  // the first component requires. The purchase alone decides: if the bought check-in renders
  // nothing, the airline's one does not step in.
  return (
    <View style={styles.section}>
      {legacyCheckInInfo?.hasBoughtProduct ? (
        <WebCheckInZorvellLegacyCallToAction
          tripDetails={tripDetails}
          legWithItinerary={legWithItinerary}
          checkInInfo={legacyCheckInInfo}
        />
      ) : (
        <WebCheckInCallToAction
          tripDetails={tripDetails}
          itinerary={legWithItinerary.itinerary}
          checkInInfo={checkInInfo}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ section: { paddingHorizontal: LayoutDimensions.spacing4x } });
