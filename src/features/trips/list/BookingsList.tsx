import { type ReactNode, useEffect, useEffectEvent, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnalyticsTracker } from '../../../core/services/analytics/useAnalyticsTracker';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { LoadingOnPullSectionList } from '../../../ui/components/pullToRefresh/LoadingOnPullSectionList';
import { LoadPageCallToAction } from '../../../ui/components/pullToRefresh/LoadPageCallToAction';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import {
  BookingTrackingAppScreen,
  BookingTrackingEventAction,
  BookingTrackingEventName,
} from '../bookingTracking';
import type { TripListItem } from '../tripRecords';
import { BookingCardContainer } from './BookingCardContainer';
import { EmptyListPlaceholder } from './EmptyListPlaceholder';
import { usePagination } from './usePagination';

/** What fills the screen, titles included. The rest follows once that is there. */
const FIRST_ROWS = 5;
const UPCOMING = 'mobile_app.bookings.upcoming_trips.title';
const PAST = 'mobile_app.bookings.past_trips.title';

/** Without a trip it tells that there is none. */
type Row = { trip?: TripListItem };
type Section = { key: TranslationKey; data: Row[] };

type Props = {
  items: readonly TripListItem[];
  /** Says that more trips are to come than the list has, and offers to load them. */
  missingTrips?: ReactNode;
  refreshing: boolean;
  onRefresh: () => void;
};

/** The trips to come, and page by page those of the past. */
export function BookingsList({ items, missingTrips, refreshing, onRefresh }: Props) {
  const [upcoming, past] = useMemo(
    () => [items.filter(({ isUpcoming }) => isUpcoming), items.filter(({ isUpcoming }) => !isUpcoming)],
    [items],
  );
  const [visiblePast, hasMore, showNextPage, showFirstPage] = usePagination(past);
  useShownEvent(past.length, upcoming.length);

  const toRow = (trip: TripListItem): Row => ({ trip });
  const isEmpty = upcoming.length === 0 && !missingTrips;
  const sections: Section[] = [{ key: UPCOMING, data: isEmpty ? [{}] : upcoming.map(toRow) }];
  if (visiblePast.length > 0) {
    sections.push({ key: PAST, data: visiblePast.map(toRow) });
  }

  return (
    <LoadingOnPullSectionList<Row, Section>
      sections={sections}
      refreshing={refreshing}
      stickySectionHeadersEnabled={false}
      initialNumToRender={FIRST_ROWS}
      testID="BookingsList"
      contentContainerStyle={[
        styles.content,
        { paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() },
      ]}
      keyExtractor={({ trip }, index) => String(trip?.id ?? index)}
      renderItem={({ item: { trip }, index }) =>
        trip ? <BookingCardContainer trip={trip} index={index} /> : <EmptyListPlaceholder />
      }
      renderSectionHeader={({ section }) => (
        <>
          <Text role="heading" aria-level={2} style={styles.title}>
            {getLocalizedValueFor(section.key)}
          </Text>
          {section.key === UPCOMING && missingTrips}
        </>
      )}
      renderSectionFooter={({ section }) => (section.key === UPCOMING ? <View style={styles.space} /> : null)}
      ListFooterComponent={
        <BookingLoadPageCallToActionContainer
          hasMore={hasMore}
          isRefreshing={refreshing}
          onPress={showNextPage}
        />
      }
      onRefresh={() => {
        showFirstPage();
        onRefresh();
      }}
    />
  );
}

/** Tells once how many trips the traveller sees. */
function useShownEvent(pastCount: number, upcomingCount: number): void {
  const analytics = useAnalyticsTracker();
  const logShown = useEffectEvent(() => {
    void analytics.setUserProperty('n_of_past_bookings', String(pastCount));
    void analytics.setUserProperty('n_of_upcoming_bookings', String(upcomingCount));
    void analytics.log(BookingTrackingEventName.BookingListShown, {
      app_screen_name: BookingTrackingAppScreen.BookingsList,
    });
  });
  useEffect(() => logShown(), []);
}

type PageLinkProps = { hasMore: boolean; isRefreshing: boolean; onPress: () => void };

function BookingLoadPageCallToActionContainer({ hasMore, isRefreshing, onPress }: PageLinkProps) {
  const analytics = useAnalyticsTracker();
  return (
    <LoadPageCallToAction
      title={getLocalizedValueFor('app.booking.cta.show_more.title')}
      isVisible={hasMore}
      isLoading={isRefreshing}
      testID="BookingsList"
      onPress={() => {
        void analytics.log(BookingTrackingEventName.BookingListCta, {
          event_action: BookingTrackingEventAction.LoadMoreBookings,
        });
        onPress();
      }}
    />
  );
}

const styles = StyleSheet.create({
  // Without a colour of its own: the loader of a pull lies behind it.
  content: { flexGrow: 1, paddingBottom: LayoutDimensions.spacing6x },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title2, FontAlignment.left, Color.gray800),
    marginBottom: LayoutDimensions.spacing3x,
  },
  space: { height: LayoutDimensions.spacing7x },
});
