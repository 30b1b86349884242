import { StyleSheet } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { AlertBox } from '../../../ui/components/alerts/AlertBox';
import { AlertType } from '../../../ui/components/alerts/alertType';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

/** Says beside the flights that a change of the list came to nothing. */
export function FlightResultsFailure({ onRetryPress }: { onRetryPress?: () => void }) {
  return (
    <AlertBox
      type={AlertType.error}
      body={getLocalizedValueFor('mobile_app.hdp.error.toast')}
      ctaKey={onRetryPress && 'mobile_app.general.error.retry.cta'}
      ctaOnPress={onRetryPress}
      ctaAsButton={false}
      style={styles.box}
      testID="FlightResultsFailure"
    />
  );
}

const styles = StyleSheet.create({ box: { marginBottom: LayoutDimensions.spacing4x } });
