import { getLocalizedValueFor } from '../../../../localization/localize';
import { AnimationTitleAndDescriptionModal } from '../../../../ui/components/sheets/AnimationTitleAndDescriptionModal';

export enum HotelDetailGenericErrorModalSecondaryCtaType {
  Back = 0,
  Cancel = 1,
}

const secondaryLabels = {
  [HotelDetailGenericErrorModalSecondaryCtaType.Back]: 'mobile_app.hdp.detail.back_to_results',
  [HotelDetailGenericErrorModalSecondaryCtaType.Cancel]: 'app.general.cancel',
} as const;

type HotelDetailGenericErrorModalProps = {
  visible: boolean;
  secondaryCtaType: HotelDetailGenericErrorModalSecondaryCtaType;
  onPrimaryCta: () => void;
  onSecondaryCta: () => void;
  onDismiss: () => void;
};

/** Something could not be loaded: try again, or leave. */
export function HotelDetailGenericErrorModal({
  visible,
  secondaryCtaType,
  onPrimaryCta,
  onSecondaryCta,
  onDismiss,
}: HotelDetailGenericErrorModalProps) {
  return (
    <AnimationTitleAndDescriptionModal
      isVisible={visible}
      animationSource="error"
      body={{
        title: getLocalizedValueFor('mobile_app.general.error.retry.title'),
        description: getLocalizedValueFor('mobile_app.general.error.retry.body'),
        shouldUseBiggerTitle: true,
      }}
      callToActions={{
        primary: {
          label: getLocalizedValueFor('mobile_app.general.error.retry.cta'),
          onPress: onPrimaryCta,
        },
        secondary: {
          label: getLocalizedValueFor(secondaryLabels[secondaryCtaType]),
          onPress: onSecondaryCta,
        },
      }}
      testID="HotelDetailGenericErrorModal"
      onDismiss={onDismiss}
    />
  );
}
