import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useRef } from 'react';
import { ConsentType } from '../../../core/services/consent/consentVocabulary';
import { hasSpecificConsentsInStore } from '../../../core/services/consent/hasSpecificConsentsInStore';
import { getLocalizedWithPlaceHoldersValueFor } from '../../../localization/localize';
import { linkOpener } from '../../../platform/linkOpener';
import { useAppStateEffect } from '../../../ui/utilities/useAppStateEffect';
import { getCookiePolicyUrl } from '../getCookiePolicyUrl';
import { NotificationPermissionsModal } from './NotificationPermissionsModal';
import { updateNotificationsPermission } from './updateNotificationsPermission';
import { updatePersonalisationConsentWithNotification } from './updatePersonalisationConsentWithNotification';

type NotificationPermissionsModalContainerProps = {
  title: string;
  onClose: () => void;
  testID: string;
  children: ReactNode;
};

/** Closes once the traveller allows push messages, here or in the system settings. */
export function NotificationPermissionsModalContainer({
  title,
  onClose,
  testID,
  children,
}: NotificationPermissionsModalContainerProps) {
  const navigation = useNavigation();
  const isAsking = useRef(false);
  const isClosed = useRef(false);
  const finishIfAllowed = () =>
    updatePersonalisationConsentWithNotification(() => {
      // The system's question makes the app inactive, so its answer is noticed twice.
      // Under another screen it stays, and can be closed once it is in front again.
      if (!isClosed.current && navigation.isFocused()) {
        isClosed.current = true;
        onClose();
      }
    });
  const askAndFinish = async () => {
    // A second quick press would ask, or open the settings, once more.
    if (isAsking.current) {
      return;
    }
    isAsking.current = true;
    await updateNotificationsPermission();
    await finishIfAllowed();
    isAsking.current = false;
  };
  useAppStateEffect('active', finishIfAllowed);

  const cookieText = hasSpecificConsentsInStore([ConsentType.Personalization])
    ? undefined
    : getLocalizedWithPlaceHoldersValueFor('mobile_app.notifications.modal.full_screen_deals.cookie_policy', [
        getCookiePolicyUrl() ?? '',
      ]);

  return (
    <NotificationPermissionsModal
      title={title}
      cookieText={cookieText}
      onConfirm={askAndFinish}
      onLinkPress={(address) => linkOpener.open(address).catch(() => undefined)}
      testID={testID}
    >
      {children}
    </NotificationPermissionsModal>
  );
}
