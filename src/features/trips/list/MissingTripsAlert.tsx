import { StyleSheet } from 'react-native';
import { showErrorToast } from '../../../core/services/events/showToast';
import { bookingsStore } from '../../../core/stores/bookingsStore';
import { getLocalizedValueFor } from '../../../localization/localize';
import { AlertBox } from '../../../ui/components/alerts/AlertBox';
import { AlertType } from '../../../ui/components/alerts/alertType';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { getTrips } from '../data/getTrips';

/** Stands for the upcoming trips whose orders couldn't be loaded. Those that are there aren't asked for again. */
export function MissingTripsAlert() {
  const isLoading = bookingsStore((state) => state.tripList.isLoading);
  const retry = async () => {
    await getTrips();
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
