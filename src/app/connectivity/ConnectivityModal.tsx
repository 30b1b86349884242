import { getLocalizedValueFor } from '../../localization/localize';
import { AnimationTitleAndDescriptionModal } from '../../ui/components/sheets/AnimationTitleAndDescriptionModal';

type ConnectivityModalProps = { visible: boolean; onClose: () => void };

export function ConnectivityModal({ visible, onClose }: ConnectivityModalProps) {
  return (
    <AnimationTitleAndDescriptionModal
      isVisible={visible}
      animationSource="offline"
      body={{
        title: getLocalizedValueFor('app.general.offline.alert.title'),
        description: getLocalizedValueFor('app.general.offline.alert.body'),
        shouldUseBiggerTitle: true,
      }}
      callToActions={{
        primary: { label: getLocalizedValueFor('app.general.offline.alert.ok'), onPress: onClose },
      }}
      onDismiss={onClose}
      testID="Connectivity"
    />
  );
}
