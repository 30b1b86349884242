import { TitleAndDescriptionModal } from '../../../ui/components/sheets/TitleAndDescriptionModal';

type BetaFeaturesWarningModalProps = {
  isVisible: boolean;
  onContinuePress: () => void;
  onTurnOffPress: () => void;
};

/** For the company's staff, hence in English only. It wants an answer. */
export function BetaFeaturesWarningModal({
  isVisible,
  onContinuePress,
  onTurnOffPress,
}: BetaFeaturesWarningModalProps) {
  return (
    <TitleAndDescriptionModal
      isVisible={isVisible}
      body={{
        title: 'Beta Features',
        description: 'Some beta features are enabled, they will not be turned off after logout.',
      }}
      callToActions={{
        primary: { label: 'Continue with logout', onPress: onContinuePress },
        secondary: { label: 'Turn off Beta features', onPress: onTurnOffPress },
      }}
      testID="BetaFeaturesWarning"
    />
  );
}
