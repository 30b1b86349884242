import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useEffectEvent } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { adaptPlaceImageToTargetSize } from '../../../core/networking/images/adaptPlaceImageToTargetSize';
import { useAnalyticsTracker } from '../../../core/services/analytics/useAnalyticsTracker';
import { bookingsStore } from '../../../core/stores/bookingsStore';
import { getLocalizedValueFor } from '../../../localization/localize';
import { ChatNavigationHelper } from '../../../navigation/helpers/chatNavigationHelper';
import type { RootParamList } from '../../../navigation/rootParamList';
import { useInertWhileCovered } from '../../../navigation/useInertWhileCovered';
import { GenericOfflineErrorScreen } from '../../../ui/components/states/GenericOfflineErrorScreen';
import { SpinnerControlledView } from '../../../ui/components/states/SpinnerControlledView';
import { useOfflineResourceErrorSignal } from '../../../ui/components/states/useOfflineResourceErrorSignal';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { BookingTrackingEventName } from '../../trips/bookingTracking';
import { getTrips } from '../../trips/data/getTrips';
import { BookingCard } from '../../trips/list/BookingCard';
import { MissingTripsAlert } from '../../trips/list/MissingTripsAlert';
import type { TripListItem } from '../../trips/tripRecords';
import { ChatScreenEntryPoint } from '../chatScreenEntryPoint';
import { ChatEvent, ChatEventAction, ChatEventLabel } from '../chatTracking';
import { toBookingContact } from './toBookingContact';
import { useLoggedBackArrow } from './useLoggedBackArrow';

type Props = StackScreenProps<RootParamList, 'BookingsHelpScreen'>;

/** Asks which of several trips the chat is about. */
export default function BookingsHelpContainer({ route }: Props) {
  const analytics = useAnalyticsTracker();
  const tripList = bookingsStore((state) => state.tripList);
  const screen = useInertWhileCovered();
  const isOffline = useOfflineResourceErrorSignal(tripList);

  const log = (action: string, booking?: { booking_id: string; booking_status: string }) =>
    void analytics.log(ChatEvent.Chat, {
      event_action: action,
      event_label: ChatEventLabel.Click,
      app_screen_name: ChatScreenEntryPoint.ChatBookingChoice,
      ...booking,
    });
  useLoggedBackArrow(() => log(ChatEventAction.BackArrow));

  const openChat = (trip: TripListItem) => {
    const contact = toBookingContact(trip);
    log(ChatEventAction.BookingCard, { booking_id: contact.bookingId, booking_status: trip.legacy.status });
    ChatNavigationHelper.navigateToChat(ChatScreenEntryPoint.ChatBookingChoice, [contact]);
  };

  return (
    <View ref={screen} style={styles.screen}>
      {isOffline ? (
        <GenericOfflineErrorScreen />
      ) : (
        <SpinnerControlledView
          enabledCache
          resource={tripList}
          loadingMessage={getLocalizedValueFor('app.bookings.loading.message')}
          onErrorCtaPress={() => void getTrips()}
        >
          <BookingsHelpList
            items={tripList.data ?? []}
            screenTrigger={route.params.screenTrigger}
            onItemPress={openChat}
          />
        </SpinnerControlledView>
      )}
    </View>
  );
}

type ListProps = {
  items: readonly TripListItem[];
  screenTrigger: string;
  onItemPress: (trip: TripListItem) => void;
};

function BookingsHelpList({ items, screenTrigger, onItemPress }: ListProps) {
  const { bottom } = useSafeAreaInsets();
  const areTripsMissing = bookingsStore((state) => state.areTripsMissing);
  const analytics = useAnalyticsTracker();
  const logShown = useEffectEvent(
    () => void analytics.log(BookingTrackingEventName.BookingListHelpShown, { event_label: screenTrigger }),
  );
  useEffect(() => logShown(), []);

  return (
    <FlatList
      data={items}
      testID="BookingsHelpListID"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{
        paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize(),
        paddingBottom: bottom + LayoutDimensions.spacing4x,
      }}
      ListHeaderComponent={
        <View style={styles.description} testID="BookingsHelpListDescription">
          <Text style={styles.descriptionText}>
            {getLocalizedValueFor('mobile_app.chat.intermediate_description')}
          </Text>
          {areTripsMissing && <MissingTripsAlert />}
        </View>
      }
      keyExtractor={({ id }, index) => String(id ?? index)}
      renderItem={({ item }) => (
        <BookingCard
          orderId={String(item.id)}
          headerImage={adaptPlaceImageToTargetSize(item.legacy.image)}
          departureCity={item.departureCity}
          arrivalCity={item.arrivalCity}
          status={item.status}
          passengers={item.amountOfTravellers === undefined ? undefined : String(item.amountOfTravellers)}
          productType={item.legacy.productType}
          startDate={item.startDate}
          endDate={item.endDate}
          testID={`BookingsHelpListItem#${item.id}`}
          onPress={() => onItemPress(item)}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.gray0 },
  description: { gap: LayoutDimensions.spacing4x, paddingVertical: LayoutDimensions.spacing4x },
  descriptionText: generateFontStyleWith(
    FontFamily.openSansRegular,
    FontType.body1,
    FontAlignment.left,
    Color.gray800,
  ),
});
