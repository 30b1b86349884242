import { getLocalizedValueFor } from '../../localization/localize';
import { ErrorScreen } from '../../ui/components/states/ErrorScreen';

/** No deals are searched yet, so there are none to show. */
export default function FlashSalesScreen() {
  return (
    <ErrorScreen
      image="hotelDiscount"
      title={getLocalizedValueFor('mobile_app.flash_sales.no_results_found.title')}
      body={getLocalizedValueFor('mobile_app.flash_sales.no_results_found.body')}
    />
  );
}
