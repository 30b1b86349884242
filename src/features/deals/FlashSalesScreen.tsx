import { getLocalizedValueFor } from '../../localization/localize';
import { IllustratedMessage } from '../../ui/components/layout/IllustratedMessage';

/** No deals are searched yet, so there are none to show. */
export default function FlashSalesScreen() {
  return (
    <IllustratedMessage
      illustration="hotelDiscount"
      title={getLocalizedValueFor('mobile_app.flash_sales.no_results_found.title')}
      description={getLocalizedValueFor('mobile_app.flash_sales.no_results_found.body')}
    />
  );
}
