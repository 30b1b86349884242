/*
 * Checks on a real stack when useCleanUpOnClose runs its callback. openResults() mounts the
 * container on navigationService's ref, pushes the results screen over Home and returns a
 * dispatcher for the test's next move.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { navigationService } from './navigationService';
import type { RootParamList } from './rootParamList';
import { useCleanUpOnClose } from './useCleanUpOnClose';

const cleanUp = jest.fn();
const Stack = createStackNavigator<RootParamList>();

function Results() {
  useCleanUpOnClose(cleanUp);
  return <Text>Results</Text>;
}

async function openResults() {
  await render(
    <NavigationContainer ref={navigationService.navigationRef as never}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="Home">{() => <Text>Home</Text>}</Stack.Screen>
        <Stack.Screen name="HotelResults" component={Results} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const dispatch = (action: object) =>
    act(async () => navigationService.navigationRef.current?.dispatch(action as never));
  // Pushed rather than shown first, so that the later POP has a screen to go back to.
  await dispatch({ type: 'PUSH', payload: { name: 'HotelResults' } });
  return dispatch;
}

// The mock is shared by the tests, so its calls are cleared before each.
beforeEach(() => cleanUp.mockClear());

test('a closed screen cleans up', async () => {
  const dispatch = await openResults();
  expect(cleanUp).not.toHaveBeenCalled();
  await dispatch({ type: 'POP', payload: { count: 1 } });
  expect(cleanUp).toHaveBeenCalledTimes(1);
});

test('a closed screen leaves everything to a newer one of its kind', async () => {
  const dispatch = await openResults();
  // The old screen goes while another HotelResults takes its place, so closing alone must not
  // trigger the callback.
  await dispatch({ type: 'REPLACE', payload: { name: 'HotelResults' } });
  expect(cleanUp).not.toHaveBeenCalled();
});
