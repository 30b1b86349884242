import { StyleSheet } from 'react-native';
import { resourceHelper } from '../../../core/resourceHelper';
import { showErrorToast } from '../../../core/services/events/showToast';
import { bookingsStore } from '../../../core/stores/bookingsStore';
import { getLocalizedValueFor } from '../../../localization/localize';
import { AlertBox } from '../../../ui/components/alerts/AlertBox';
import { AlertType } from '../../../ui/components/alerts/alertType';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { getTrips } from '../data/getTrips';

/** Stands for the upcoming trips whose orders couldn't be loaded. */
export function MissingTripsAlert() {
  const isLoading = bookingsStore((state) => state.tripList.isLoading);
  const retry = async () => {
    // On a weak network what is there isn't asked for again, unless the device keeps just what is broken or outdated.
    await getTrips();
    const { areTripsMissing, tripList } = bookingsStore.getState();
    if (areTripsMissing && resourceHelper.isReady(tripList)) {
      await getTrips(true);
    }
    if (bookingsStore.getState().areTripsMissing) {
      showErrorToast();
    }
  };
  return (
    <AlertBox
      type={AlertType.informativeError}
      title={getLocalizedValueFor('mobile_app.bookings.trip.missing.title')}
      body={getLocalizedValueFor('mobile_app.bookings.trip.missing.body')}
      ctaKey="mobile_app.general.error.retry.cta"
      ctaDisabled={isLoading}
      ctaOnPress={() => void retry()}
      style={styles.alert}
      testID="MissingTrips"
    />
  );
}

const styles = StyleSheet.create({ alert: { marginTop: 0, marginBottom: LayoutDimensions.spacing3x } });
