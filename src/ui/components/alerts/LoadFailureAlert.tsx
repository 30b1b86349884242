import { getLocalizedValueFor } from '../../../localization/localize';
import { AlertBox, type AlertBoxProps } from './AlertBox';
import { AlertType } from './alertType';

type Props = Pick<AlertBoxProps, 'style' | 'testID'> & { onRetryPress?: () => void };

/** In place of what could not be loaded, or beside what is still there. */
export const LoadFailureAlert = ({ onRetryPress, ...box }: Props) => (
  <AlertBox
    {...box}
    type={AlertType.error}
    body={getLocalizedValueFor('mobile_app.hdp.error.toast')}
    ctaKey={onRetryPress && 'mobile_app.general.error.retry.cta'}
    ctaOnPress={onRetryPress}
    ctaAsButton={false}
  />
);
