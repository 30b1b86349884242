import { getLocalizedValueFor } from '../../../../localization/localize';
import { ImageTitleAndDescriptionModal } from '../../../../ui/components/sheets/ImageTitleAndDescriptionModal';

export enum HotelDetailSoldOutModalType {
  /** No room of the hotel is left for the dates. */
  Hotel = 0,
  /** The chosen room is gone, others are left. */
  Room = 1,
}

const texts = {
  [HotelDetailSoldOutModalType.Hotel]: {
    title: 'mobile_app.hdp.detail.fully_booked.modal.title',
    description: 'mobile_app.hdp.detail.fully_booked.modal.description',
    primary: 'mobile_app.hdp.detail.change_dates',
    secondary: 'mobile_app.hdp.detail.back_to_results',
  },
  [HotelDetailSoldOutModalType.Room]: {
    title: 'mobile_app.hdp.detail.not_available_title',
    description: 'mobile_app.hdp.detail.not_available_message',
    primary: 'mobile_app.hdp.detail.choose_another_room',
    secondary: 'mobile_app.hdp.detail.go_back_to_detail',
  },
} as const;

type HotelDetailSoldOutModalProps = {
  isVisible: boolean;
  type: HotelDetailSoldOutModalType;
  onPrimaryCta: () => void;
  onSecondaryCta: () => void;
  onDismiss: () => void;
};

export function HotelDetailSoldOutModal({
  isVisible,
  type,
  onPrimaryCta,
  onSecondaryCta,
  onDismiss,
}: HotelDetailSoldOutModalProps) {
  const { title, description, primary, secondary } = texts[type];
  return (
    <ImageTitleAndDescriptionModal
      isVisible={isVisible}
      source="hotelSoldOut"
      body={{
        title: getLocalizedValueFor(title),
        description: getLocalizedValueFor(description),
        shouldUseBiggerTitle: true,
      }}
      callToActions={{
        primary: { label: getLocalizedValueFor(primary), onPress: onPrimaryCta },
        secondary: { label: getLocalizedValueFor(secondary), onPress: onSecondaryCta },
      }}
      testID="HotelDetailSoldOutModal"
      onDismiss={onDismiss}
    />
  );
}
