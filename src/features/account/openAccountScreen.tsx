import { NavigationContainer } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { renderWithProviders } from '../../../testing/renderWithProviders';
import { navigationService } from '../../navigation/navigationService';
import { RootStack } from '../../navigation/rootStack';
import type { AccountRoutes } from './routes';

const Other = () => null;
const { navigationRef } = navigationService;

/** For tests: opens a screen over the profile, with the header of the stack. */
export async function openAccountScreen<N extends keyof AccountRoutes>(
  name: N,
  component: ComponentType,
  params?: AccountRoutes[N],
) {
  await renderWithProviders(
    <NavigationContainer
      ref={navigationRef}
      initialState={{ index: 1, routes: [{ name: 'ProfileScreen' }, { name, params }] }}
    >
      <RootStack.Navigator screenOptions={{ animation: 'none' }}>
        <RootStack.Screen name="ProfileScreen" component={Other} />
        <RootStack.Screen name={name} component={component} />
        <RootStack.Screen name="AboutTheAppScreen" component={Other} />
      </RootStack.Navigator>
    </NavigationContainer>,
  );
}

export const openRoute = () => navigationRef.current?.getCurrentRoute()?.name;
export const leaveScreen = () => act(async () => navigationRef.current?.goBack());
