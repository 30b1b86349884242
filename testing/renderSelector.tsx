import '../src/app/registrationRoot';
import { NavigationContainer } from '@react-navigation/native';
import { screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import type { SearchRoutes } from '../src/features/search/routes';
import { RootStack } from '../src/navigation/rootStack';
import { renderWithProviders } from './renderWithProviders';

/** Opens a picker above a search form, for tests. */
export function renderSelector<Route extends keyof SearchRoutes>(
  name: Route,
  component: ComponentType,
  params: SearchRoutes[Route],
) {
  return renderWithProviders(
    <NavigationContainer initialState={{ index: 1, routes: [{ name: 'SearchScreen' }, { name, params }] }}>
      <RootStack.Navigator screenOptions={{ animation: 'none' }}>
        <RootStack.Screen name="SearchScreen">{() => <Text>form</Text>}</RootStack.Screen>
        <RootStack.Screen name={name} component={component} />
      </RootStack.Navigator>
    </NavigationContainer>,
  );
}

/** Whether the picker has closed. */
export const isFormShown = () => screen.queryByText('form') !== null;
