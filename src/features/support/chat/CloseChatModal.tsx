import { getLocalizedValueFor } from '../../../localization/localize';
import { TitleAndDescriptionModal } from '../../../ui/components/sheets/TitleAndDescriptionModal';

type CloseChatModalProps = { isVisible: boolean; onCloseCtaPress: () => void; onDismiss: () => void };

/** A closed chat is lost, so it asks first. */
export function CloseChatModal({ isVisible, onCloseCtaPress, onDismiss }: CloseChatModalProps) {
  return (
    <TitleAndDescriptionModal
      isVisible={isVisible}
      body={{
        title: getLocalizedValueFor('mobile_app.general.chat.close.title'),
        description: getLocalizedValueFor('mobile_app.general.chat.description'),
      }}
      callToActions={{
        primary: { label: getLocalizedValueFor('app.general.close'), onPress: onCloseCtaPress },
        secondary: { label: getLocalizedValueFor('flights_app.alert.cancel'), onPress: onDismiss },
      }}
      testID="Chat"
      onDismiss={onDismiss}
    />
  );
}
