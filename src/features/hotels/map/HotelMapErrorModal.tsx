import { getLocalizedValueFor } from '../../../localization/localize';
import { AnimationTitleAndDescriptionModal } from '../../../ui/components/sheets/AnimationTitleAndDescriptionModal';

type Props = { isVisible: boolean; onPress: () => void; onDismiss: () => void };

/** A search that failed and left nothing to show. */
export function HotelMapErrorModal({ isVisible, onPress, onDismiss }: Props) {
  return (
    <AnimationTitleAndDescriptionModal
      isVisible={isVisible}
      animationSource="error"
      body={{
        title: getLocalizedValueFor('mobile_app.general.error.retry.title'),
        description: getLocalizedValueFor('mobile_app.general.error.retry.body'),
        shouldUseBiggerTitle: true,
      }}
      callToActions={{
        primary: { label: getLocalizedValueFor('mobile_app.general.error.retry.cta'), onPress },
      }}
      testID="HotelMapError"
      onDismiss={onDismiss}
    />
  );
}
