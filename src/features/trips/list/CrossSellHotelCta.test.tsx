import '../../../app/registrationRoot';
import { NavigationContainer } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import { navigationService } from '../../../navigation/navigationService';
import { RootStack } from '../../../navigation/rootStack';
import { CrossSellHotelCtaContainer } from './CrossSellHotelCta';

test('an offer counts as seen once each time the list shows', async () => {
  const log = jest.spyOn(AnalyticsTrackerApi.getInstance(), 'log').mockResolvedValue();
  const countOfImpressions = () => log.mock.calls.filter(([event]) => event === 'xsell_element_shown').length;
  await renderWithProviders(
    <NavigationContainer ref={navigationService.navigationRef}>
      <RootStack.Navigator screenOptions={{ animation: 'none' }}>
        <RootStack.Screen name="HotelResults">
          {() => <CrossSellHotelCtaContainer show orderId="8001001" arrivalCity="Rome" />}
        </RootStack.Screen>
        <RootStack.Screen name="HotelDetailMap">{() => null}</RootStack.Screen>
      </RootStack.Navigator>
    </NavigationContainer>,
  );
  expect(countOfImpressions()).toBe(1);
  await act(async () => navigationService.navigate('HotelDetailMap'));
  await act(async () => navigationService.goBack());
  expect(countOfImpressions()).toBe(2);
});
