import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { resourceHelper } from '../../../core/resourceHelper';
import { bookingsStore } from '../../../core/stores/bookingsStore';
import { WebViewNavigationHelper } from '../../../navigation/helpers/webViewNavigationHelper';
import { useBackFromRouteEffect } from '../../../navigation/useBackFromRouteEffect';
import { useInertWhileCovered } from '../../../navigation/useInertWhileCovered';
import { ToastNotification } from '../../../ui/components/toast/ToastNotification';
import { useCopyToast } from '../../../ui/components/toast/useCopyToast';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { BookingTripBodyContainer } from './BookingTripBodyContainer';
import { BookingTripContent } from './BookingTripContent';
import { getTripDetails } from './getTripDetails';
import { BookingTripHeaderContainer } from './header/BookingTripHeaderContainer';
import { openTripDetails } from './openTripDetails';

/** Loads a trip, refreshes it after a visit to its web page, and copies from it. */
export function BookingTripContentContainer({ bookingId }: { bookingId: number }) {
  const held = bookingsStore((state) => state.tripsDetails);
  const [toast, copy, hideToast] = useCopyToast();
  const isFocused = useIsFocused();
  const screen = useInertWhileCovered();

  useEffect(() => void openTripDetails(bookingId), [bookingId]);
  useBackFromRouteEffect(
    WebViewNavigationHelper.WEBVIEW_NAVIGATION_NAME,
    () => void getTripDetails(bookingId, true),
  );

  // The store holds one trip. While it is another's, this one is on its way.
  const isOthers = held.data !== undefined && held.data[0]?.orderId !== bookingId;
  const isUntouched = !resourceHelper.hasData(held) && !resourceHelper.hasError(held);
  useEffect(() => {
    if (isFocused && isOthers) {
      void openTripDetails(bookingId);
    }
  }, [isFocused, isOthers, bookingId]);

  return (
    <View ref={screen} style={styles.screen}>
      <BookingTripContent
        resource={isOthers || isUntouched ? { isLoading: true } : held}
        header={<BookingTripHeaderContainer bookingId={bookingId} onCopy={copy} />}
        onErrorCtaPress={() => void openTripDetails(bookingId)}
      >
        {(scrolling) => <BookingTripBodyContainer bookingId={bookingId} onCopy={copy} {...scrolling} />}
      </BookingTripContent>
      <ToastNotification
        {...toast}
        visible={toast !== null}
        bottom={LayoutDimensions.spacing6x}
        onPress={hideToast}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
