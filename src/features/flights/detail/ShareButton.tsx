import { Platform } from 'react-native';
import { useAnalyticsTracker } from '../../../core/services/analytics/useAnalyticsTracker';
import { getLocalizedValueFor } from '../../../localization/localize';
import { shareSheet } from '../../../platform/shareSheet';
import { Icon } from '../../../ui/components/icons/Icon';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';

type ShareButtonProps = {
  title: string;
  message: string;
  /** Begins the names of the two events that tell how sharing ended. */
  trackEventTitle: string;
  trackParameters?: Readonly<Record<string, unknown>>;
  tintColor?: string;
};

/** Opens the system's share sheet. */
export function ShareButton({
  title,
  message,
  trackEventTitle,
  trackParameters,
  tintColor = Color.gray800,
}: ShareButtonProps) {
  const analytics = useAnalyticsTracker();
  const share = async () => {
    const copiedTitle = getLocalizedValueFor('mobile_app.general.clipboard.copy.success');
    const isShared = await shareSheet.open({ title, message, copiedTitle }).catch(() => false);
    void analytics.log(`${trackEventTitle}_share_${isShared ? 'success' : 'fail'}`, {
      message,
      ...trackParameters,
    });
  };
  return (
    <Touchable
      aria-label={getLocalizedValueFor('mobile_app.general.share')}
      hitSlop={HIT_SLOP}
      testID="ShareButtonTestID"
      onPress={share}
    >
      <Icon name={Platform.OS === 'ios' ? 'share' : 'shareAndroid'} color={tintColor} />
    </Touchable>
  );
}

const HIT_SLOP = 10;
