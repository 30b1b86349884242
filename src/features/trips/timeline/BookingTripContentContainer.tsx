import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { resourceHelper } from '../../../core/resourceHelper';
import { type BookingsState, bookingsStore } from '../../../core/stores/bookingsStore';
import { ProfileAreaNavigationHelper } from '../../../navigation/helpers/profileAreaNavigationHelper';
import { WebViewNavigationHelper } from '../../../navigation/helpers/webViewNavigationHelper';
import { useBackFromRouteEffect } from '../../../navigation/useBackFromRouteEffect';
import { useInertWhileCovered } from '../../../navigation/useInertWhileCovered';
import { useCopyToastOverlay } from '../../../ui/components/toast/useCopyToastOverlay';
import { onLongAbsence } from '../../../ui/utilities/onLongAbsence';
import { BookingTripBodyContainer } from './BookingTripBodyContainer';
import { BookingTripContent } from './BookingTripContent';
import { getTripDetails, UNKNOWN_BOOKING } from './getTripDetails';
import { BookingTripHeaderContainer } from './header/BookingTripHeaderContainer';
import { openTripDetails } from './openTripDetails';

const isHeld = ({ data }: BookingsState['tripsDetails'], bookingId: number) =>
  data?.[0]?.orderId === bookingId;

/** Loads a trip, refreshes it after a visit to its web page, and copies from it. */
export function BookingTripContentContainer({ bookingId }: { bookingId: number }) {
  const held = bookingsStore((state) => state.tripsDetails);
  const [copy, toast] = useCopyToastOverlay();
  const isFocused = useIsFocused();
  const screen = useInertWhileCovered();

  useBackFromRouteEffect(
    WebViewNavigationHelper.WEBVIEW_NAVIGATION_NAME,
    () => void getTripDetails(bookingId, true),
  );

  // The store holds one trip. Who comes back from another one finds that.
  const isOpened = useRef(false);
  useEffect(() => {
    if (isFocused && !(isOpened.current && isHeld(bookingsStore.getState().tripsDetails, bookingId))) {
      isOpened.current = true;
      void openTripDetails(bookingId);
    }
  }, [isFocused, bookingId]);
  // Who left the app on this screen may come back for the boarding pass.
  useEffect(
    () =>
      onLongAbsence(() => {
        if (isHeld(bookingsStore.getState().tripsDetails, bookingId)) {
          void openTripDetails(bookingId);
        }
      }),
    [bookingId],
  );
  const isUnknown = held.error === UNKNOWN_BOOKING;
  useEffect(() => {
    // Not what the booking opened before has left: the load has just begun anew.
    if (isFocused && isUnknown && bookingsStore.getState().tripsDetails.error === UNKNOWN_BOOKING) {
      bookingsStore.setState({ tripsDetails: resourceHelper.get() });
      ProfileAreaNavigationHelper.replaceByCannotFindBookingScreen();
    }
  }, [isFocused, isUnknown]);
  const isComing = resourceHelper.hasData(held) ? !isHeld(held, bookingId) : !resourceHelper.hasError(held);

  return (
    <View ref={screen} style={styles.screen}>
      <BookingTripContent
        resource={isComing ? { isLoading: true } : held}
        header={<BookingTripHeaderContainer bookingId={bookingId} onCopy={copy} />}
        onErrorCtaPress={() => void openTripDetails(bookingId)}
      >
        {(scrolling) => <BookingTripBodyContainer bookingId={bookingId} onCopy={copy} {...scrolling} />}
      </BookingTripContent>
      {toast}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
