import {
  getLocalizedValueFor,
  getLocalizedWithPlaceHoldersValueFor,
} from '../../../../localization/localize';
import { TitleAndDescriptionModal } from '../../../../ui/components/sheets/TitleAndDescriptionModal';
import { CalendarConstants } from './daySelection';

type Props = { isVisible: boolean; onClose: () => void };

export function TooManyDaysErrorModal({ isVisible, onClose }: Props) {
  return (
    <TitleAndDescriptionModal
      isVisible={isVisible}
      body={{
        title: getLocalizedValueFor('mobile_app.search.error.stay_limit.title'),
        description: getLocalizedWithPlaceHoldersValueFor('mobile_app.search.error.stay_limit.body', [
          String(CalendarConstants.MAX_HOTEL_STAY_IN_DAYS),
        ]),
      }}
      callToActions={{
        primary: { label: getLocalizedValueFor('mobile_app.search.got_it'), onPress: onClose },
      }}
      testID="tooManyDaysErrorCloseButton"
      onDismiss={onClose}
    />
  );
}
