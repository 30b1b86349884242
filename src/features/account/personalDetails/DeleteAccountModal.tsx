import { getLocalizedValueFor } from '../../../localization/localize';
import { ImageTitleAndDescriptionModal } from '../../../ui/components/sheets/ImageTitleAndDescriptionModal';

type DeleteAccountModalProps = { isVisible: boolean; onDismiss: () => void; onDelete: () => void };

export function DeleteAccountModal({ isVisible, onDismiss, onDelete }: DeleteAccountModalProps) {
  return (
    <ImageTitleAndDescriptionModal
      isVisible={isVisible}
      source="deleteAccount"
      body={{
        title: getLocalizedValueFor('mobile_app.account.delete_modal.title'),
        description: getLocalizedValueFor('mobile_app.account.delete_modal.description'),
        shouldUseBiggerTitle: true,
      }}
      callToActions={{
        primary: {
          label: getLocalizedValueFor('mobile_app.account.delete_modal.action.delete'),
          onPress: onDelete,
        },
        secondary: {
          label: getLocalizedValueFor('mobile_app.account.delete_modal.action.keep'),
          onPress: onDismiss,
        },
      }}
      onDismiss={onDismiss}
      testID="DeleteAccount"
    />
  );
}
