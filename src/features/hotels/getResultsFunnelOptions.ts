import type { StackNavigationOptions } from '@react-navigation/stack';
import { getLocalizedValueFor } from '../../localization/localize';
import { keepPlaceAndSizeBelow, keepPlaceBelow, keepPlaceOf } from '../../navigation/keepPlaceBelow';
import { HeaderBackType } from '../../ui/components/header/headerBackType';
import { getHeaderBackOption } from '../../ui/components/header/headerOptions';

/** How the results of hotels and of packages open, with their filters and map. */
export function getResultsFunnelOptions(openResultsRoute: 'HotelOpenResults' | 'DpOpenResults') {
  const withOwnHeader: StackNavigationOptions = { title: '', headerShown: false };
  const filters: StackNavigationOptions = {
    ...keepPlaceBelow,
    ...getHeaderBackOption(HeaderBackType.cross),
    presentation: 'modal',
    title: getLocalizedValueFor('mobile_app.hdp.filters.filters'),
  };
  return {
    results: (): StackNavigationOptions => ({ ...keepPlaceOf(openResultsRoute), ...withOwnHeader }),
    openResults: withOwnHeader,
    map: {
      ...keepPlaceAndSizeBelow,
      ...withOwnHeader,
      title: getLocalizedValueFor('mobile_app.hdp.filters.map'),
    },
    filters,
  };
}
