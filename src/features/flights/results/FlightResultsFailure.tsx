import { StyleSheet } from 'react-native';
import { LoadFailureAlert } from '../../../ui/components/alerts/LoadFailureAlert';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

/** Says beside the flights that a change of the list came to nothing. */
export const FlightResultsFailure = ({ onRetryPress }: { onRetryPress?: () => void }) => (
  <LoadFailureAlert style={styles.box} testID="FlightResultsFailure" onRetryPress={onRetryPress} />
);

const styles = StyleSheet.create({ box: { marginBottom: LayoutDimensions.spacing4x } });
