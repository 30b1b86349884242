import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { resourceHelper } from '../../../core/resourceHelper';
import { showErrorToast } from '../../../core/services/events/showToast';
import { bookingsStore } from '../../../core/stores/bookingsStore';
import { areOtherTripsExpected } from '../../../core/stores/expectOtherTrips';
import { getLocalizedValueFor } from '../../../localization/localize';
import { BookingNavigationHelper } from '../../../navigation/helpers/bookingNavigationHelper';
import { ProfileAreaNavigationHelper } from '../../../navigation/helpers/profileAreaNavigationHelper';
import { useInertWhileCovered } from '../../../navigation/useInertWhileCovered';
import { useIntoViewEffect } from '../../../navigation/useIntoViewEffect';
import { GenericOfflineErrorScreen } from '../../../ui/components/states/GenericOfflineErrorScreen';
import { SpinnerControlledView } from '../../../ui/components/states/SpinnerControlledView';
import { Color } from '../../../ui/tokens/color';
import { afterArrival } from '../../../ui/utilities/afterArrival';
import { getTrips } from '../data/getTrips';
import { updateEndedTrips } from '../data/updateEndedTrips';
import { usePreloadedDetails } from '../details/usePreloadedDetails';
import { BookingTripScreen } from '../timeline/lazyBookingTripScreen';
import { BookingsList } from './BookingsList';
import { MissingTripsAlert } from './MissingTripsAlert';
import { useHelpButton } from './useHelpButton';

export function LoggedUserBookingsListContainer() {
  const tripList = bookingsStore((state) => state.tripList);
  const areTripsMissing = bookingsStore((state) => state.areTripsMissing);
  const useNetworkStore = diContainer.get(ServiceKeys.NetworkStore);
  const hasConnection = useNetworkStore((state) => state.hasConnection);
  const [isPulled, setIsPulled] = useState(false);
  const screen = useInertWhileCovered();
  const { data: trips } = tripList;

  useHelpButton('BookingsList', () => {
    const analytics = diContainer.get(ServiceKeys.SupportAnalyticsHelper);
    if (trips && trips.length > 0) {
      analytics.logSupportBookingsCta();
      BookingNavigationHelper.navigateToBookingsHowCanWeHelpScreen();
    } else {
      analytics.logSupportNoBookingsCta();
      ProfileAreaNavigationHelper.navigateToNeedHelpRevampScreen();
    }
  });

  // Before the first load nobody knows that there are no trips.
  const isComing = !trips && !resourceHelper.hasError(tripList);
  const isUnasked = isComing && !tripList.isLoading;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a sign-out ends the load, also one that then fails.
  useEffect(() => {
    // The start and every booking load the trips too.
    const held = bookingsStore.getState().tripList;
    if (!resourceHelper.hasData(held) && !held.isLoading) {
      void getTrips();
    }
  }, [isUnasked]);

  // Who links an address confirms it in another app.
  useIntoViewEffect(() => {
    const state = bookingsStore.getState();
    const areOthersExpected = areOtherTripsExpected(state);
    const isIdle = resourceHelper.hasData(state.tripList) && !state.tripList.isLoading;
    if (isIdle && (state.areTripsMissing || areOthersExpected)) {
      void getTrips(areOthersExpected);
    }
  });

  useEffect(
    // What can't be fetched now is fetched when a trip is opened.
    () => afterArrival(() => void BookingTripScreen.preload().catch(() => undefined)),
    [],
  );
  usePreloadedDetails();

  const refresh = async () => {
    // The list moves down while it refreshes, so it does that only for the traveller who has pulled it.
    setIsPulled(true);
    const isLoaded = await getTrips(true);
    setIsPulled(false);
    if (isLoaded === false) {
      showErrorToast();
    } else {
      void updateEndedTrips(trips);
    }
  };

  const isOffline = !hasConnection && !trips && !tripList.isLoading;
  return (
    <View ref={screen} style={styles.screen}>
      {isOffline ? (
        <GenericOfflineErrorScreen />
      ) : (
        <SpinnerControlledView
          enabledCache
          resource={isComing ? { isLoading: true } : tripList}
          loadingMessage={getLocalizedValueFor('app.bookings.loading.message')}
          // What the failed load has brought isn't asked for again: on a weak network each try gets further.
          onErrorCtaPress={() => void getTrips()}
        >
          <BookingsList
            items={trips ?? noTrips}
            missingTrips={areTripsMissing && <MissingTripsAlert />}
            refreshing={isPulled}
            onRefresh={refresh}
          />
        </SpinnerControlledView>
      )}
    </View>
  );
}

const noTrips: never[] = [];

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Color.gray0 } });
