import { type RouteProp, useRoute } from '@react-navigation/native';
import { memo } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { AnalyticsParameters } from '../../../../core/services/analytics/analyticsTracker';
import { useAnalyticsTracker } from '../../../../core/services/analytics/useAnalyticsTracker';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { BookingNavigationHelper } from '../../../../navigation/helpers/bookingNavigationHelper';
import { CallToActionWithShadow } from '../../../../ui/components/buttons/CallToActionWithShadow';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { Device } from '../../../../ui/tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import type { Booking, BookingFlightBoardingPassDocument, BookingFlightLeg } from '../../bookingRecords';
import {
  BookingTrackingAppScreen,
  BookingTrackingEventAction,
  BookingTrackingEventName,
} from '../../bookingTracking';
import type { BookingDetailsRoutes } from '../../routes';
import { getBookingFlightCheckInDefaultParams } from '../../timeline/bookingTrackingParameters';
import { detailStyles } from '../detailStyles';
import { useBookedTrip } from '../useBookedTrip';
import { useOnFirstShow } from '../useOnFirstShow';

/** The passengers of a flight leg who have a boarding pass. */
export default function BookingBoardingPassDocsScreen() {
  const { params } = useRoute<RouteProp<BookingDetailsRoutes, 'BookingsFlightBoardingDocsScreen'>>();
  const { booking, leg } = useBookedTrip(params.bookingId, params.legId);
  return booking && leg ? <BoardingPassDocs booking={booking} leg={leg} /> : null;
}

function BoardingPassDocs({ booking, leg }: { booking: Booking; leg: BookingFlightLeg }) {
  const analytics = useAnalyticsTracker();
  const trackingParams = {
    ...getBookingFlightCheckInDefaultParams(booking, leg),
    app_screen_name: BookingTrackingAppScreen.BookingFlightBoardingPassGroup,
  };
  const openDocument = (boardingPassUrl: string) => {
    const event = { ...trackingParams, event_action: BookingTrackingEventAction.Pdf };
    void analytics.log(BookingTrackingEventName.BoardingPassPdfCta, event);
    BookingNavigationHelper.navigateToBookingBoardingPdfDoc(booking.id, leg.legId, boardingPassUrl);
  };
  return (
    <BoardingPassDocsScreen
      passengersBoardingPasses={leg.checkIn.boardingPass?.passengers}
      trackingParams={trackingParams}
      onBoardingPassPdfPress={openDocument}
    />
  );
}

type BoardingPassDocsScreenProps = {
  passengersBoardingPasses?: BookingFlightBoardingPassDocument[];
  onBoardingPassPdfPress: (boardingPassDocUrl: string) => void;
  trackingParams: AnalyticsParameters;
};

export const BoardingPassDocsScreen = memo(function BoardingPassDocsScreen({
  passengersBoardingPasses,
  onBoardingPassPdfPress,
  trackingParams,
}: BoardingPassDocsScreenProps) {
  const { bottom } = useSafeAreaInsets();
  const analytics = useAnalyticsTracker();
  useOnFirstShow(() => {
    const event = { ...trackingParams, event_action: BookingTrackingEventAction.Pdf };
    void analytics.log(BookingTrackingEventName.FlightBoardingPassShown, event);
  });

  return (
    <FlatList
      data={passengersBoardingPasses}
      // Two passengers can share a name, and one address would be one document.
      keyExtractor={({ name, boardingPassDocUrl }, index) => boardingPassDocUrl ?? `${name}${index}`}
      bounces={false}
      overScrollMode="never"
      showsVerticalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={{
        paddingTop: LayoutDimensions.spacing4x,
        paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize(),
        paddingBottom: bottom,
      }}
      renderItem={({ item: { name, boardingPassDocUrl } }) =>
        boardingPassDocUrl ? (
          <BoardingDocumentsCard
            passengerName={name}
            onPress={() => onBoardingPassPdfPress(boardingPassDocUrl)}
          />
        ) : null
      }
    />
  );
});

export function BoardingDocumentsCard({
  passengerName,
  onPress,
}: {
  passengerName: string;
  onPress: () => void;
}) {
  const title = getLocalizedValueFor('mobile_app.bookings.details.flight.boarding_pass.view.pdf');
  return (
    <View style={[detailStyles.card, styles.card]}>
      <Text style={detailStyles.greyText}>
        {getLocalizedValueFor('mobile_app.bookings.details.flight.boarding_pass.passenger')}
      </Text>
      <Text style={styles.name}>{passengerName}</Text>
      <CallToActionWithShadow
        title={title}
        accessibilityLabel={`${title}, ${passengerName}`}
        onPress={onPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: Color.gray50 },
  card: { marginBottom: LayoutDimensions.spacing4x },
  name: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title2, FontAlignment.left, Color.gray800),
    marginTop: LayoutDimensions.spacing,
    marginBottom: LayoutDimensions.spacing4x,
  },
});
