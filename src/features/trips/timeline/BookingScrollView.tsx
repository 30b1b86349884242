import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import type { AnalyticsParameters } from '../../../core/services/analytics/analyticsTracker';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import type { BookingTrackingEventName } from '../bookingTracking';
import type { TripDetailsItem } from '../tripRecords';
import { BookingMoreOptionsList } from './options/BookingMoreOptionsList';

const SCROLL_EVENT_INTERVAL = 16;

type BookingScrollViewProps = ComponentProps<typeof Animated.ScrollView> & {
  bookingId: number;
  contactEmail?: string;
  /** Logged for taps on the options, when both are given. */
  trackingEventName?: BookingTrackingEventName;
  trackingParams?: AnalyticsParameters;
  showMoreOptions?: boolean;
  tripDetails?: TripDetailsItem;
  children?: ReactNode;
};

/** The scrolling page of every screen about a booking, with what else can be done at its end. */
export function BookingScrollView({
  bookingId,
  contactEmail = '',
  trackingEventName,
  trackingParams,
  showMoreOptions = true,
  tripDetails,
  contentContainerStyle,
  children,
  ...scrollViewProps
}: BookingScrollViewProps) {
  return (
    <Animated.ScrollView
      bounces={false}
      overScrollMode="never"
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={SCROLL_EVENT_INTERVAL}
      style={styles.page}
      {...scrollViewProps}
      contentContainerStyle={[
        styles.content,
        { paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() },
        contentContainerStyle,
      ]}
    >
      {children}
      {showMoreOptions ? (
        <View style={styles.options}>
          <BookingMoreOptionsList
            bookingId={bookingId}
            contactEmail={contactEmail}
            trackingEventName={trackingEventName}
            trackingParams={trackingParams}
            tripDetails={tripDetails}
          />
        </View>
      ) : (
        <View style={styles.space} />
      )}
    </Animated.ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.gray50 },
  content: { flexGrow: 1, minWidth: '100%', backgroundColor: Color.gray50 },
  options: { marginVertical: LayoutDimensions.spacing5x },
  space: { height: LayoutDimensions.spacing5x },
});
