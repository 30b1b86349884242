import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { useAnalyticsTracker } from '../../../../core/services/analytics/useAnalyticsTracker';
import { bookingsStore } from '../../../../core/stores/bookingsStore';
import { getUntitledHeaderOption } from '../../../../ui/components/header/headerOptions';
import { Text } from '../../../../ui/components/Text';
import { type Booking, BookingStatus } from '../../bookingRecords';
import { BookingTrackingEventAction, BookingTrackingEventName } from '../../bookingTracking';
import { StatusMessageSeverity, type TripStatus } from '../../tripRecords';
import { getBookingScreenParams } from '../bookingTrackingParameters';
import { openBookingWebPage } from '../openBookingWebPage';
import { tripDetailsSelectorById, tripItemSelectorById } from '../tripSelectors';
import { BookingTimelineHeader } from './BookingTimelineHeader';
import { useChatButton } from './useChatButton';

const processing: TripStatus = {
  severity: StatusMessageSeverity.Default,
  label: 'mobile_app.booking_status.processing',
};

type Props = { bookingId: number; onCopy?: (text: string) => void };

/** A trip in short, and the title of its screen. */
export function BookingTripHeaderContainer({ bookingId, onCopy = () => undefined }: Props) {
  const analytics = useAnalyticsTracker();
  const item = bookingsStore(tripItemSelectorById(bookingId));
  const details = bookingsStore(tripDetailsSelectorById(bookingId));
  // The list comes first, and the trip itself with what has changed since.
  const booking = details?.legacy ?? item?.legacy;

  const log = (event: BookingTrackingEventName, action?: BookingTrackingEventAction) =>
    void analytics.log(event, {
      ...getBookingScreenParams(bookingId, booking),
      ...(action ? { event_action: action } : {}),
    });

  useTitle(booking);
  useChatButton(bookingId, booking);
  const logShown = useEffectEvent(() => log(BookingTrackingEventName.BookingDetailsShown));
  useEffect(() => logShown(), []);

  const copyId = () => {
    log(BookingTrackingEventName.BookingDetailsCta, BookingTrackingEventAction.CopyBookingId);
    onCopy(String(bookingId));
  };
  const checkStatus = () => {
    if (booking?.status !== BookingStatus.Confirmed) {
      log(BookingTrackingEventName.BookingDetailsCta, BookingTrackingEventAction.CheckStatus);
      openBookingWebPage(bookingId);
    }
  };

  return (
    <BookingTimelineHeader
      id={bookingId}
      startJourneyDate={booking?.startJourneyDate}
      endJourneyDate={booking?.endJourneyDate}
      productType={booking?.productType}
      passengers={booking?.passengers}
      tripStatus={details?.status ?? item?.status ?? processing}
      onCopyIdPress={copyId}
      onCheckStatusPress={checkStatus}
    />
  );
}

/** "Rome - London", or the destination alone. */
function useTitle({ originCity, destinationCity = '' }: Partial<Booking> = {}): void {
  const navigation = useNavigation();
  const title = originCity ? `${originCity} - ${destinationCity}` : destinationCity;
  useLayoutEffect(() => {
    navigation.setOptions({
      title,
      headerTitle: ({ style }: { style?: object }) =>
        title ? (
          <Text role="heading" aria-level={1} numberOfLines={1} style={style} testID="BookingDetailsTitle">
            {title}
          </Text>
        ) : null,
    });
    // Who signs out takes the title along.
    return () => navigation.setOptions(getUntitledHeaderOption());
  }, [navigation, title]);
}
