import { SearchWarningModal } from './SearchWarningModal';

type Props = { isVisible: boolean; onPrimaryCtaPress: () => void; onDismiss: () => void };

/** Flexible dates reset the cabin class. Only the button agrees to that. */
export function FlightClassWarningModal({ isVisible, onPrimaryCtaPress, onDismiss }: Props) {
  return (
    <SearchWarningModal
      picture="calendar"
      titleKey="mobile_app.search.flight_class.error.title"
      bodyKey="mobile_app.search.flight_class.error.body"
      buttonKey="mobile_app.search.flexible_dates.apply"
      testID="ApplyFlexibleDates"
      pageShown={{ app_screen_name: 'flex_dates_alert', event_label: 'class' }}
      isVisible={isVisible}
      onButtonPress={onPrimaryCtaPress}
      onDismiss={onDismiss}
    />
  );
}
