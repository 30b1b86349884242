import { getLocalizedValueFor } from '../../../localization/localize';
import { MotionErrorScreen, type MotionErrorScreenProps } from './MotionErrorScreen';

export type ErrorControlledViewProps = Partial<
  Pick<MotionErrorScreenProps, 'title' | 'body' | 'source' | 'ctaTitleKey' | 'onPress' | 'style'>
>;

/** The error screen with a retry; whatever the caller leaves out speaks of an error in general. */
export function ErrorControlledView({
  title = getLocalizedValueFor('mobile_app.general.error.retry.title'),
  body = getLocalizedValueFor('mobile_app.general.error.retry.body'),
  source = 'error',
  ctaTitleKey = 'mobile_app.general.error.retry.cta',
  onPress,
  style,
}: ErrorControlledViewProps) {
  return (
    <MotionErrorScreen
      title={title}
      body={body}
      source={source}
      ctaTitleKey={ctaTitleKey}
      style={style}
      onPress={onPress}
    />
  );
}
