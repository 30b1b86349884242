import { NavigationContainer } from '@react-navigation/native';
import type { StackCardStyleInterpolator } from '@react-navigation/stack';
import { useState } from 'react';
import { LogBox } from 'react-native';
import { enableScreens } from 'react-native-screens';
import { appStore } from '../features/home/appStore';
import { navigationService } from '../navigation/navigationService';
import { RootStack } from '../navigation/rootStack';
import { useScreenAnimation } from '../navigation/useScreenAnimation';
import { appIdentity } from '../platform/appIdentity';
import { followScreen } from '../platform/screenArrival';
import { ArrivalShield } from '../ui/components/ArrivalShield';
import { navigationTheme } from '../ui/components/header/navigationTheme';
import { HomeGroup } from './HomeGroup';
import { ScreenErrorBoundary } from './ScreenErrorBoundary';
import { LoadingSplashScreen } from './splash/LoadingSplashScreen';
import { MainBottomTabContainer } from './tabs/MainBottomTabContainer';

// Screens take callbacks as parameters; the state of the navigation is never stored.
LogBox.ignoreLogs(['Non-serializable values were found in the navigation state']);

// On the web too: what is covered is neither drawn nor read out.
enableScreens();

const fadeIn: StackCardStyleInterpolator = ({ current }) => ({ cardStyle: { opacity: current.progress } });

/** Every screen of the app in one stack. The splash screen lies at its bottom until the tabs take its place. */
export function MainNavigator() {
  const [isSplashShown, setSplashShown] = useState(true);
  const animation = useScreenAnimation();
  return (
    <NavigationContainer
      theme={navigationTheme}
      ref={navigationService.navigationRef}
      documentTitle={{ formatter: (options) => options?.title || appIdentity.name }}
      onReady={() => navigationService.onReady()}
      onStateChange={(state) => {
        const screen = navigationService.navigationRef.current?.getCurrentRoute();
        followScreen(screen?.key, (state?.routes.length ?? 0) > 1);
        navigationService.onStateChange(state, undefined, appStore.getState().onNavigationEvent);
      }}
    >
      <RootStack.Navigator
        screenLayout={({ children, navigation, options }) => (
          <ScreenErrorBoundary
            onBackPress={
              options.headerShown === false && navigation.canGoBack() ? () => navigation.goBack() : undefined
            }
          >
            {children}
            {navigation.canGoBack() && <ArrivalShield />}
          </ScreenErrorBoundary>
        )}
        // A browser shows no transitions unless it is told to.
        screenOptions={{ animation, headerTitleAllowFontScaling: false }}
      >
        <RootStack.Group screenOptions={{ headerShown: false, cardStyleInterpolator: fadeIn }}>
          {isSplashShown ? (
            <RootStack.Screen
              name="SplashScreen"
              component={LoadingSplashScreen}
              initialParams={{ close: () => setSplashShown(false) }}
              // It is there from the beginning. To fade it in would keep the script thread from the start-up work.
              options={{ animation: 'none' }}
            />
          ) : (
            <RootStack.Screen name="MainBottomTab" component={MainBottomTabContainer} />
          )}
        </RootStack.Group>
        {HomeGroup(RootStack)}
      </RootStack.Navigator>
    </NavigationContainer>
  );
}
