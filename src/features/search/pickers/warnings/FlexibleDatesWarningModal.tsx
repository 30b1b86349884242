import { SearchWarningModal } from './SearchWarningModal';

type Props = { isVisible: boolean; onDismiss: () => void };

/** With flexible dates no second room can be added. */
export function FlexibleDatesWarningModal({ isVisible, onDismiss }: Props) {
  return (
    <SearchWarningModal
      picture="wishlistHotel"
      titleKey="mobile_app.search.multi_rooms.error.title"
      bodyKey="mobile_app.search.multi_rooms.error.body"
      buttonKey="mobile_app.search.got_it"
      testID="GotIt"
      pageShown={{ app_screen_name: 'multi_room_alert' }}
      isVisible={isVisible}
      onButtonPress={onDismiss}
      onDismiss={onDismiss}
    />
  );
}
