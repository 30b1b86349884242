import { getLocalizedValueFor } from '../../../localization/localize';
import { MotionErrorScreen } from '../../../ui/components/states/MotionErrorScreen';

type CartErrorScreenProps = {
  /** Whether the button tries again, rather than leads back to the flights. */
  canRetry?: boolean;
  onPress: () => void;
};

/** A step of the flight checkout that can't go on. */
export function CartErrorScreen({ canRetry = false, onPress }: CartErrorScreenProps) {
  return (
    <MotionErrorScreen
      source="error"
      loop={false}
      title={getLocalizedValueFor('app.general.error.500.title')}
      body={getLocalizedValueFor(canRetry ? 'app.webview.generic_error.body' : 'app.flights.error.500.body')}
      ctaTitleKey={canRetry ? 'mobile_app.general.error.retry.cta' : 'app.flights.error.500.cta'}
      onPress={onPress}
    />
  );
}
