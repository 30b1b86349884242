import { getLocalizedValueFor } from '../../../localization/localize';
import { SupportSection } from './SupportSection';
import { useBookingHelpProducts } from './useBookingHelpProducts';

export function BookingHelpSectionContainer({ isLoading }: { isLoading: boolean }) {
  const items = useBookingHelpProducts();
  return items.length > 0 ? (
    <SupportSection
      sectionTitle={getLocalizedValueFor('mobile_app.support.booking_section')}
      supportListItems={items}
      loading={isLoading}
    />
  ) : null;
}
