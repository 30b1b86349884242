import { Pressable, StyleSheet, View } from 'react-native';
import { DateFormat } from '../../../../core/services/dates/dateFormat';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { Icon } from '../../../../ui/components/icons/Icon';
import { HorizontalDivider } from '../../../../ui/components/layout/HorizontalDivider';
import { ShadowView } from '../../../../ui/components/ShadowView';
import { Text } from '../../../../ui/components/Text';
import { Touchable } from '../../../../ui/components/Touchable';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { ShadowType } from '../../../../ui/tokens/shadows';
import type { BookingFlight, BookingFlightLeg } from '../../bookingRecords';
import { BookingTripFlightCheckInCardSectionContainer } from '../../checkin/actions/BookingTripFlightCheckInCardSectionContainer';
import { isReturnLegOf } from '../../data/bookingFlightLegHelpers';
import type { TripDetailsItem } from '../../tripRecords';
import { BookingTripSection } from '../BookingTripSection';
import { LegRow, LegRowActionType } from '../LegRow';
import { summarizeLeg } from '../summarizeLeg';
import { useFormattedDate } from '../useFormattedDate';
import type { LegWithItinerary } from './associateLegacyLegsWithItineraries';

type FlightProps = {
  tripDetails: TripDetailsItem;
  flight: BookingFlight;
  onPress: (leg: BookingFlightLeg) => void;
};

export function BookingTripFlightCard({
  legsWithItineraries,
  ...flight
}: FlightProps & { legsWithItineraries: readonly LegWithItinerary[] }) {
  return (
    <BookingTripSection
      iconSource="checkout_header_flight"
      title={getLocalizedValueFor(
        legsWithItineraries.length > 1
          ? 'app.my_bookings.timeline.flights'
          : 'app.my_bookings.timeline.flight',
      )}
    >
      {legsWithItineraries.map((legWithItinerary) => (
        <BookingTripFlightLegCard
          key={legWithItinerary.leg.legId}
          {...flight}
          legWithItinerary={legWithItinerary}
        />
      ))}
    </BookingTripSection>
  );
}

/** One leg with its check-in. */
export function BookingTripFlightLegCard({
  tripDetails,
  flight,
  legWithItinerary,
  onPress,
}: FlightProps & { legWithItinerary: LegWithItinerary }) {
  const { leg, itinerary } = legWithItinerary;
  const isReturn = isReturnLegOf(leg, flight);
  const date = useFormattedDate(leg.departureTime, DateFormat.ShortDayDateMonth, false);
  return (
    <ShadowView type={ShadowType.shadow6} viewStyle={styles.card}>
      <Touchable
        accessible={false}
        style={styles.content}
        testID={`BookingTripFlightLegCard#${leg.legId}`}
        onPress={() => onPress(leg)}
      >
        <View style={styles.header}>
          <Icon
            name={isReturn ? 'returnAirplaneIcon' : 'outboundAirplaneIcon'}
            size={16}
            color={Color.gray400}
          />
          <Text style={[styles.caption, styles.direction]}>
            {getLocalizedValueFor(
              isReturn ? 'app.my_bookings.timeline.returning' : 'app.my_bookings.timeline.departing',
            )}
          </Text>
          <Text style={styles.caption}>{date}</Text>
        </View>
        <HorizontalDivider />
        <LegRow {...summarizeLeg(leg)} actionType={LegRowActionType.Navigate} />
      </Touchable>
      {/* Its buttons take their own taps. Keyboards and screen readers open the leg above. */}
      <Pressable
        accessible={false}
        tabIndex={-1}
        testID={`CheckIn#${leg.legId}`}
        onPress={() => onPress(leg)}
      >
        <BookingTripFlightCheckInCardSectionContainer
          tripDetails={tripDetails}
          legWithItinerary={legWithItinerary}
          checkInInfo={itinerary?.checkInInfo}
          legacyCheckInInfo={leg.checkIn}
        />
      </Pressable>
    </ShadowView>
  );
}

const styles = StyleSheet.create({
  card: {
    marginTop: LayoutDimensions.spacing4x,
    borderRadius: LayoutDimensions.spacing2x,
    backgroundColor: Color.gray0,
  },
  content: { gap: LayoutDimensions.spacing3x, padding: LayoutDimensions.spacing4x },
  header: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing2x },
  direction: { flex: 1 },
  caption: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title5, FontAlignment.left, Color.gray400),
    textTransform: 'uppercase',
  },
});
