import { getLocalizedValueFor } from '../../../localization/localize';
import { ImageTitleAndDescriptionModal } from '../../../ui/components/sheets/ImageTitleAndDescriptionModal';

type SignOutModalProps = { isVisible: boolean; onPrimaryCtaPress: () => void; onDismiss: () => void };

export function SignOutModal({ isVisible, onPrimaryCtaPress, onDismiss }: SignOutModalProps) {
  return (
    <ImageTitleAndDescriptionModal
      isVisible={isVisible}
      source="signOut"
      body={{
        title: getLocalizedValueFor('app.authentication.logout.modal.title'),
        description: getLocalizedValueFor('app.authentication.logout.modal.description'),
        shouldUseBiggerTitle: true,
      }}
      callToActions={{
        primary: {
          label: getLocalizedValueFor('flights_app.multi_home.profile.log_out'),
          onPress: onPrimaryCtaPress,
        },
        secondary: { label: getLocalizedValueFor('flights_app.alert.cancel'), onPress: onDismiss },
      }}
      onDismiss={onDismiss}
      testID="SignOut"
    />
  );
}
