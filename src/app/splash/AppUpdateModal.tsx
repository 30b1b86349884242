import { useEffect } from 'react';
import { useAnalyticsTracker } from '../../core/services/analytics/useAnalyticsTracker';
import { getLocalizedValueFor } from '../../localization/localize';
import { ImageTitleAndDescriptionModal } from '../../ui/components/sheets/ImageTitleAndDescriptionModal';

type AppUpdateModalProps = {
  visible: boolean;
  /** Replaces the usual description. */
  message?: string | null;
  isForceUpdate: boolean;
  onUpdatePress: () => void;
  onSkipPress: () => void;
};

/** Tells that there is a newer app. A forced update can't be put off. */
export function AppUpdateModal({
  visible,
  message,
  isForceUpdate,
  onUpdatePress,
  onSkipPress,
}: AppUpdateModalProps) {
  const analytics = useAnalyticsTracker();
  const action = isForceUpdate ? 'required' : 'ready';
  const log = (label: string) =>
    void analytics.log('forced_update_banner', { event_action: action, event_label: label });

  useEffect(() => {
    if (visible) {
      void analytics.log('forced_update_banner', { event_action: action, event_label: 'shown' });
    }
  }, [visible, analytics, action]);

  const update = () => {
    log('update_now');
    onUpdatePress();
  };
  const skip = () => {
    log('later');
    onSkipPress();
  };

  return (
    <ImageTitleAndDescriptionModal
      isVisible={visible}
      source="updateApp"
      body={{
        title: getLocalizedValueFor(
          isForceUpdate ? 'app.update_modal.force_title' : 'app.update_modal.flex_title',
        ),
        shouldUseBiggerTitle: true,
        description:
          message ||
          getLocalizedValueFor(
            isForceUpdate ? 'app.update_modal.force_message' : 'app.update_modal.flex_message',
          ),
      }}
      callToActions={{
        primary: { label: getLocalizedValueFor('app.update_modal.update_now'), onPress: update },
        secondary: isForceUpdate
          ? undefined
          : { label: getLocalizedValueFor('app.update_modal.update_later'), onPress: skip },
      }}
      onDismiss={isForceUpdate ? undefined : skip}
      testID="AppUpdate"
    />
  );
}
