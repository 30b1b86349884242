import { getLocalizedValueFor } from '../../../localization/localize';
import { MotionErrorScreen } from './MotionErrorScreen';

export function GenericOfflineErrorScreen() {
  return (
    <MotionErrorScreen
      source="offline"
      title={getLocalizedValueFor('app.general.offline.screen.title')}
      body={getLocalizedValueFor('app.general.offline.screen.body')}
    />
  );
}
