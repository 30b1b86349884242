import { getLocalizedValueFor } from '../../../localization/localize';
import { TitleAndDescriptionModal } from '../../../ui/components/sheets/TitleAndDescriptionModal';

type DeleteTravelBuddyModalProps = {
  isVisible: boolean;
  onDeleteCtaPress: () => void;
  onDismiss: () => void;
};

export function DeleteTravelBuddyModal({
  isVisible,
  onDeleteCtaPress,
  onDismiss,
}: DeleteTravelBuddyModalProps) {
  return (
    <TitleAndDescriptionModal
      isVisible={isVisible}
      body={{
        title: getLocalizedValueFor('mobile_app.profile.travel_buddies.delete.title'),
        description: getLocalizedValueFor('mobile_app.profile.travel_buddies.delete.description'),
      }}
      callToActions={{
        primary: { label: getLocalizedValueFor('app.general.delete'), onPress: onDeleteCtaPress },
        secondary: { label: getLocalizedValueFor('flights_app.alert.cancel'), onPress: onDismiss },
      }}
      onDismiss={onDismiss}
      testID="DeleteTravelBuddy"
    />
  );
}
