import { getLocalizedValueFor } from '../../../localization/localize';
import { ImageTitleAndDescriptionModal } from '../../../ui/components/sheets/ImageTitleAndDescriptionModal';

type Props = { visible: boolean; onClose: () => void; onFeedbackTap: (isWilling: boolean) => void };

export function NegativeFeedbackModal({ visible, onClose, onFeedbackTap }: Props) {
  return (
    <ImageTitleAndDescriptionModal
      isVisible={visible}
      source="storeRating"
      imageBackground="celebration"
      body={{
        title: getLocalizedValueFor('app.general.store_rating.negative_modal.title'),
        description: getLocalizedValueFor('app.general.store_rating.negative_modal.body'),
      }}
      callToActions={{
        primary: {
          label: getLocalizedValueFor('app.general.store_rating.negative_modal.positive'),
          onPress: () => onFeedbackTap(true),
        },
        secondary: {
          label: getLocalizedValueFor('app.general.store_rating.negative_modal.negative'),
          onPress: () => onFeedbackTap(false),
        },
      }}
      onDismiss={onClose}
    />
  );
}
