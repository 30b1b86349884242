import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { localDeviceUtility } from '../../../core/services/device/localDeviceUtility';
import { InfoBox } from '../../../ui/components/alerts/InfoBox';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import type { SearchLocation } from '../../search/model/searchRecords';
import type { FlightTrip } from '../flightRecords';
import { getPlaceName } from '../getPlaceName';
import { flightHelper } from '../offer/flightHelper';
import { FlightDetailCard } from './FlightDetailCard';
import { FlightDetailHeader } from './FlightDetailHeader';
import { FlightNeedMoreLuggage } from './FlightNeedMoreLuggage';

/** The search's origin and destination. */
export type TripLocations = readonly [Place, Place];
type Place = Pick<SearchLocation, 'city' | 'code'>;

type FlightDetailProps = { flight: FlightTrip; locations: TripLocations };

/** Everything there is to know of an offer, way by way. */
export function FlightDetail({ flight, locations }: FlightDetailProps) {
  const { bottom } = useSafeAreaInsets();
  const { outbound, inbound, hasDifferentInboundArrivalAirport, hasDifferentInboundDepartureAirport } =
    flight;
  const [origin, destination] = locations.map(getPlaceName);
  const warning = flightHelper.getInfoBoxDisclaimer(flight);
  return (
    <View
      style={{
        marginHorizontal: localDeviceUtility.getHorizontalMarginValueBasedOnScreenSize(),
        marginBottom: bottom || LayoutDimensions.spacing4x,
      }}
    >
      {flightHelper.shouldShowInfoBox(flight) && warning && (
        <InfoBox warning text={warning} style={styles.warning} />
      )}
      <FlightDetailHeader
        outbound
        departureCity={origin}
        arrivalCity={destination}
        date={flightHelper.getFirstSegment(outbound.segments).departureTime}
        testID="FlightDetailSectionOutboundHeader"
      />
      <FlightDetailCard
        leg={outbound}
        hasDifferentDepartureAirport={hasDifferentInboundDepartureAirport}
        hasDifferentArrivalAirport={hasDifferentInboundArrivalAirport}
        testID="FlightDetailSectionOutboundCard"
      />
      {inbound && (
        <>
          <FlightDetailHeader
            departureCity={destination}
            arrivalCity={origin}
            date={flightHelper.getFirstSegment(inbound.segments).departureTime}
            testID="FlightDetailSectionInboundHeader"
          />
          {/* The card draws this leg like an outbound one: crossed over, the marks fall on the right airports. */}
          <FlightDetailCard
            leg={inbound}
            hasDifferentDepartureAirport={hasDifferentInboundArrivalAirport}
            hasDifferentArrivalAirport={hasDifferentInboundDepartureAirport}
            testID="FlightDetailSectionInboundCard"
          />
        </>
      )}
      {flightHelper.canBuyMoreLuggage(outbound, inbound) && <FlightNeedMoreLuggage />}
    </View>
  );
}

const styles = StyleSheet.create({ warning: { marginTop: LayoutDimensions.spacing4x } });
