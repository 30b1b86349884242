import { getLocalizedValueFor } from '../../localization/localize';
import { FlashSalesNavigationHelper } from '../../navigation/helpers/flashSalesNavigationHelper';
import { keepPlaceBelow } from '../../navigation/keepPlaceBelow';
import { lazyScreen } from '../../navigation/lazyScreen';
import type { RootStackNavigator } from '../../navigation/rootStack';
import { HeaderBackType } from '../../ui/components/header/headerBackType';
import { getHeaderBackOption, getUntitledHeaderOption } from '../../ui/components/header/headerOptions';
import { FlashSalesFilters } from './flashSales/flashSalesScreens';

const DealsNotification = lazyScreen(() => import('./flashSales/DealsNotificationScreen'));

/** The filters of the flash sales, and the invitation to push messages about deals. */
export function FlashSalesGroup(Stack: RootStackNavigator) {
  return (
    <Stack.Group
      screenOptions={{
        headerShown: true,
        presentation: 'modal',
        ...getHeaderBackOption(HeaderBackType.cross),
      }}
    >
      <Stack.Screen
        name={FlashSalesNavigationHelper.FLASH_SALES_FILTERS_SCREEN_NAVIGATION_NAME}
        component={FlashSalesFilters}
        options={{ ...keepPlaceBelow, title: getLocalizedValueFor('mobile_app.hdp.filters.filters') }}
      />
      <Stack.Screen
        name={FlashSalesNavigationHelper.DEALS_PUSH_NOTIFICATIONS_SCREEN_NAME}
        component={DealsNotification}
        options={getUntitledHeaderOption()}
      />
    </Stack.Group>
  );
}
