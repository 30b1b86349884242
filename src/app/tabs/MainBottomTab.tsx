import { type BottomTabNavigationOptions, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Resource } from '../../core/resource';
import type { User } from '../../core/user/user';
import HomeScreen from '../../features/home/HomeScreen';
import { getLocalizedValueFor } from '../../localization/localize';
import { AuthenticationNavigationHelper } from '../../navigation/helpers/authenticationNavigationHelper';
import { BottomTabTypes } from '../../navigation/routeNames';
import { useBackFromRouteEffect } from '../../navigation/useBackFromRouteEffect';
import { getDefaultHeaderOptions } from '../../ui/components/header/headerOptions';
import { Color } from '../../ui/tokens/color';
import { Device } from '../../ui/tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../ui/tokens/fonts';
import { LayoutDimensions } from '../../ui/tokens/layoutDimensions';
import { ScreenErrorBoundary } from '../ScreenErrorBoundary';
import { getTabOptions, TAB_ICON_SIZE, TAB_ITEM_PADDING } from './getTabOptions';
import {
  FavouritesCitiesScreen,
  FlashSalesScreen,
  ProfileScreen,
  UserBookingsListContainer,
} from './tabScreens';
import { trackTabPress } from './trackTabPress';

const TAB_BAR_HEIGHT = 56;
const TAB_BAR_PADDING = LayoutDimensions.spacing2x - TAB_ITEM_PADDING;

const Tab = createBottomTabNavigator();

type MainBottomTabProps = {
  user: Resource<User>;
  areDealsActive: boolean;
  areFavouritesActive: boolean;
  showCorvantaDeals: boolean;
  onShowOnboardingNotificationModal: () => void;
  onShowDealsNotificationModal: () => void;
};

export function MainBottomTab({
  user,
  areDealsActive,
  areFavouritesActive,
  showCorvantaDeals,
  onShowOnboardingNotificationModal,
  onShowDealsNotificationModal,
}: MainBottomTabProps) {
  const { bottom } = useSafeAreaInsets();
  const currentTab = useRef<string>(undefined);

  useBackFromRouteEffect(
    AuthenticationNavigationHelper.INCENTIVE_TO_LOG_IN_SCREEN_NAVIGATOR_NAME,
    onShowOnboardingNotificationModal,
  );

  const onTabPress = (tab: string | undefined) => {
    if (currentTab.current === BottomTabTypes.Deals && tab === BottomTabTypes.Home) {
      onShowDealsNotificationModal();
    }
    currentTab.current = tab;
    trackTabPress(tab);
  };

  return (
    <Tab.Navigator
      initialRouteName={BottomTabTypes.Home}
      // A route's key is its name, a hyphen and a random part.
      screenListeners={{ tabPress: ({ target }) => onTabPress(target?.split('-')[0]) }}
      // A tab that fails leaves the others in reach.
      screenLayout={({ children }) => <ScreenErrorBoundary>{children}</ScreenErrorBoundary>}
      screenOptions={{
        ...headerOptions,
        headerShown: false,
        tabBarHideOnKeyboard: false,
        tabBarIconStyle: { height: TAB_ICON_SIZE },
        tabBarStyle: {
          height: TAB_BAR_HEIGHT + bottom,
          paddingTop: TAB_BAR_PADDING,
          paddingBottom: TAB_BAR_PADDING + bottom,
          borderTopColor: Color.gray100,
          backgroundColor: Color.gray0,
        },
      }}
    >
      <Tab.Screen
        name={BottomTabTypes.Home}
        component={HomeScreen}
        options={{
          ...getTabOptions('tab/search'),
          title: getLocalizedValueFor('mobile_app.general.tab.explore'),
          tabBarButtonTestID: 'HomeTabItem',
        }}
      />
      {areFavouritesActive && (
        <Tab.Screen
          name={BottomTabTypes.Favourites}
          component={FavouritesCitiesScreen}
          options={{
            ...getTabOptions('tab/favourites_off', 'tab/favourites_on'),
            ...largeTitleOptions,
            title: getLocalizedValueFor('mobile_app.general.tab.favourites'),
            tabBarButtonTestID: 'FavouritesTabItem',
          }}
        />
      )}
      {areDealsActive && (
        <Tab.Screen
          name={BottomTabTypes.Deals}
          component={FlashSalesScreen}
          options={{
            ...getTabOptions(showCorvantaDeals ? 'tab/cvt-deals' : 'tab/deals'),
            title: getLocalizedValueFor(
              showCorvantaDeals ? 'mobile_app.general.tab.corvanta_deals' : 'mobile_app.general.tab.deals',
            ),
            tabBarButtonTestID: 'DealsTabItem',
          }}
        />
      )}
      <Tab.Screen
        name={BottomTabTypes.Trips}
        component={UserBookingsListContainer}
        options={{
          ...getTabOptions('tab/bookings_off', 'tab/bookings_on'),
          ...largeTitleOptions,
          title: getLocalizedValueFor('mobile_app.general.tab.trips'),
          tabBarButtonTestID: 'TripsTabItem',
        }}
      />
      <Tab.Screen
        name={BottomTabTypes.Profile}
        component={ProfileScreen}
        options={{
          ...getTabOptions('tab/profile_off', 'tab/profile_on'),
          title: getLocalizedValueFor(
            user.hasData() ? 'mobile_app.general.tab.account' : 'mobile_app.general.tab.signin',
          ),
          tabBarButtonTestID: 'ProfileTabItem',
        }}
      />
    </Tab.Navigator>
  );
}

const { headerStyle, headerTintColor, headerTitleStyle, headerTitleAlign } = getDefaultHeaderOptions();
const headerOptions: BottomTabNavigationOptions = {
  headerStyle,
  headerTintColor,
  headerTitleStyle,
  headerTitleAlign,
  headerTitleAllowFontScaling: false,
};

const largeTitleOptions: BottomTabNavigationOptions = {
  headerShown: true,
  headerTitleAlign: 'left',
  headerTitleContainerStyle: { marginHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() },
  headerTitleStyle: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title1, FontAlignment.left, Color.gray800),
    fontWeight: 'normal',
  },
};
