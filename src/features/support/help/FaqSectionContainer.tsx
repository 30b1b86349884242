import { getLocalizedValueFor } from '../../../localization/localize';
import { SupportSection } from './SupportSection';
import { useFaqProducts } from './useFaqProducts';

/** The ways to the answers, by product. */
export function FaqSectionContainer({ hideTitle = false }: { hideTitle?: boolean }) {
  return (
    <SupportSection
      sectionTitle={hideTitle ? undefined : getLocalizedValueFor('mobile_app.support.faq')}
      supportListItems={useFaqProducts()}
    />
  );
}
