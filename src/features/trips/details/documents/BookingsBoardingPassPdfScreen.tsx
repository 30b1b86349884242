import { type RouteProp, useRoute } from '@react-navigation/native';
import { useAnalyticsTracker } from '../../../../core/services/analytics/useAnalyticsTracker';
import {
  BookingTrackingAppScreen,
  BookingTrackingEventAction,
  BookingTrackingEventName,
} from '../../bookingTracking';
import type { BookingDetailsRoutes } from '../../routes';
import { getBookingFlightCheckInDefaultParams } from '../../timeline/bookingTrackingParameters';
import { useBookedTrip } from '../useBookedTrip';
import { chooseBoardingPassDoc, resetBoardingPassDoc, shareSelectedBoardingPassDoc } from './documentActions';
import { BoardingPassErrorBody, BoardingPassPdfBody } from './documentBodies';
import { type DocumentKind, useDocument } from './useDocument';

const boardingPass: DocumentKind<string> = {
  field: 'selectedBoardingDoc',
  load: chooseBoardingPassDoc,
  reset: resetBoardingPassDoc,
  share: shareSelectedBoardingPassDoc,
  skipsCacheOnRetry: true,
};

type Parameters = BookingDetailsRoutes['BookingsFlightBoardingDocPdfScreen'];

/** The boarding pass of one passenger. */
export default function BookingsBoardingPassPdfScreen() {
  const { params } = useRoute<RouteProp<BookingDetailsRoutes, 'BookingsFlightBoardingDocPdfScreen'>>();
  return <BoardingPass key={params.boardingPassUrl} {...params} />;
}

function BoardingPass({ bookingId, legId, boardingPassUrl }: Parameters) {
  const analytics = useAnalyticsTracker();
  const { booking, leg } = useBookedTrip(bookingId, legId);
  const trackingParams = booking &&
    leg && {
      ...getBookingFlightCheckInDefaultParams(booking, leg),
      app_screen_name: BookingTrackingAppScreen.BookingFlightBoardingPassGroup,
    };
  const isBooked = trackingParams !== undefined;
  const { rawData, hasFailed, onError, retry } = useDocument(boardingPass, boardingPassUrl, isBooked, () => {
    const event = { ...trackingParams, event_action: BookingTrackingEventAction.PdfShare };
    void analytics.log(BookingTrackingEventName.FlightBoardingPassCtaTap, event);
  });

  return hasFailed || !trackingParams ? (
    <BoardingPassErrorBody trackingParams={trackingParams} onPress={retry} />
  ) : (
    <BoardingPassPdfBody rawData={rawData} trackingParams={trackingParams} onError={onError} />
  );
}
