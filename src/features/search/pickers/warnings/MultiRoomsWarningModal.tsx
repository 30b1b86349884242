import { SearchWarningModal } from './SearchWarningModal';

type Props = { isVisible: boolean; onDismiss: () => void };

/** With several rooms no flexible dates can be chosen. */
export function MultiRoomsWarningModal({ isVisible, onDismiss }: Props) {
  return (
    <SearchWarningModal
      picture="flexibleDates"
      titleKey="mobile_app.search.flexible_dates.error.title"
      bodyKey="mobile_app.search.flexible_dates.error.body"
      buttonKey="mobile_app.search.got_it"
      testID="GotIt"
      pageShown={{ app_screen_name: 'flex_dates_alert', event_label: 'multi_room' }}
      isVisible={isVisible}
      onButtonPress={onDismiss}
      onDismiss={onDismiss}
    />
  );
}
