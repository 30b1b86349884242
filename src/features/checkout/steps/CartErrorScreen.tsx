import { getLocalizedValueFor } from '../../../localization/localize';
import { MotionErrorScreen } from '../../../ui/components/states/MotionErrorScreen';

/** A step of the flight checkout that can't go on. */
export function CartErrorScreen({ onPress }: { onPress: () => void }) {
  return (
    <MotionErrorScreen
      source="error"
      loop={false}
      title={getLocalizedValueFor('app.general.error.500.title')}
      body={getLocalizedValueFor('app.flights.error.500.body')}
      ctaTitleKey="app.flights.error.500.cta"
      onPress={onPress}
    />
  );
}
