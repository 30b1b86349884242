import '../../../app/registrationRoot';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text, TextInput } from 'react-native';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { FirebaseDefaultRemoteConfig } from '../../../core/config/firebaseDefaultRemoteConfig';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { NetworkingClientWithCacheFactory } from '../../../core/networking/client/networkingClientWithCacheFactory';
import { navigationService } from '../../../navigation/navigationService';
import { RootStack } from '../../../navigation/rootStack';
import { remoteConfiguration } from '../../../platform/remoteConfiguration';
import type { SearchRoutes } from '../routes';
import OriginDestinationPickerScreen from './OriginDestinationPickerScreen';
import { searchLocationHistoryStore } from './searchLocationHistoryStore';

type Answer = { resolve: (reply: unknown) => void; reject: (error: unknown) => void };

/** The lookups under way by the text that they are for. */
const lookups = new Map<unknown, Answer>();
diContainer.register(ServiceKeys.NetworkingClientWithCache, () =>
  Object.assign(NetworkingClientWithCacheFactory.make(), {
    get: (_service: unknown, _path: unknown, query: { key: string; value: unknown }[]) =>
      new Promise((resolve, reject) => {
        lookups.set(query.find(({ key }) => key === 'phrase')?.value, { resolve, reject });
      }),
  }),
);

const aCity = (name: string) => ({ type: 'City', code: name, name, additionalInfo: 'Italy' });
const onSearchLocationSave = jest.fn();

async function open(changes: Partial<SearchRoutes['OriginDestinationSelector']> = {}) {
  const params = { productType: 'hotel', isSelectingOrigin: false, onSearchLocationSave, ...changes };
  await renderWithProviders(
    <NavigationContainer
      initialState={{
        index: 1,
        routes: [{ name: 'SearchScreen' }, { name: 'OriginDestinationSelector', params }],
      }}
    >
      <RootStack.Navigator screenOptions={{ animation: 'none' }}>
        <RootStack.Screen name="SearchScreen">{() => <Text>form</Text>}</RootStack.Screen>
        <RootStack.Screen name="OriginDestinationSelector" component={OriginDestinationPickerScreen} />
      </RootStack.Navigator>
    </NavigationContainer>,
  );
}
async function type(text: string) {
  await fireEvent.changeText(screen.getByTestId('SearchBoxTextInputTestID'), text);
  await act(async () => jest.advanceTimersByTime(250));
}
const answer = (text: string, settle: (lookup: Answer) => void) =>
  act(async () => {
    const lookup = lookups.get(text);
    if (!lookup) {
      throw new Error(`Nobody looked for "${text}"`);
    }
    settle(lookup);
  });

beforeAll(() => remoteConfiguration.setDefaults(FirebaseDefaultRemoteConfig));
beforeEach(() => {
  jest.useFakeTimers();
  lookups.clear();
  onSearchLocationSave.mockClear();
  searchLocationHistoryStore.setState({}, true);
});
afterEach(() => jest.useRealTimers());

test('the places for the newest text win over slow answers for older ones', async () => {
  await open();
  await type('rom');
  await type('milan');
  await answer('milan', ({ resolve }) => resolve({ items: [aCity('Milan')] }));
  await answer('rom', ({ resolve }) => resolve({ items: [aCity('Rome')] }));
  expect(screen.queryByLabelText('Milan, Italy')).toBeOnTheScreen();
  expect(screen.queryByLabelText('Rome, Italy')).toBeNull();

  await type('turin');
  await type('');
  await answer('turin', ({ resolve }) => resolve({ items: [aCity('Turin')] }));
  expect(screen.queryByTestId('SearchLocationsCards')).toBeNull();
});

test('a reply may name a place twice', async () => {
  const report = jest.spyOn(console, 'error').mockImplementation();
  await open();
  await type('rom');
  await answer('rom', ({ resolve }) => resolve({ items: [aCity('Rome'), aCity('Rome')] }));
  expect(screen.getAllByLabelText('Rome, Italy')).toHaveLength(2);
  // React tells of places that it mixes up: browsers would go on showing one of them under the next text.
  expect(report.mock.calls.filter(([message]) => String(message).includes('same key'))).toEqual([]);
  report.mockRestore();
});

test('only a text that rests is looked up', async () => {
  await open();
  await fireEvent.changeText(screen.getByTestId('SearchBoxTextInputTestID'), 'ro');
  await act(async () => jest.advanceTimersByTime(249));
  await type('rome');
  expect([...lookups.keys()]).toEqual(['rome']);
});

test('a lookup that fails says so and can be tried again', async () => {
  await open();
  await type('x');
  await answer('x', ({ resolve }) => resolve({ items: [] }));
  expect(screen.getByText(/couldn't find/)).toBeOnTheScreen();
  await type('rom');
  await answer('rom', ({ reject }) => reject({ errorType: 'NetworkServiceError' }));
  expect(screen.queryByText(/couldn't find/)).toBeNull();
  lookups.clear();
  await fireEvent.press(screen.getByLabelText('Retry'));
  await answer('rom', ({ resolve }) => resolve({ items: [aCity('Rome')] }));
  expect(screen.queryByLabelText('Retry')).toBeNull();
  expect(screen.getByLabelText('Rome, Italy')).toBeOnTheScreen();
});

test('an airport is chosen below its country, which is no place to fly to', async () => {
  await open({ productType: 'flight' });
  await type('ita');
  const airport = {
    type: 'Airport',
    code: 'FCO',
    name: 'Fiumicino',
    location: 'Rome',
    additionalInfo: 'Italy',
  };
  const italy = { type: 'Country', code: 'IT', name: 'Italy', subItems: [{ item: airport }] };
  await answer('ita', ({ resolve }) => resolve({ items: [italy] }));
  await fireEvent.press(screen.getByLabelText('Italy'));
  expect(onSearchLocationSave).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByLabelText('Rome (FCO) - Fiumicino'));
  expect(onSearchLocationSave).toHaveBeenCalledWith(expect.objectContaining({ code: 'FCO' }), false);
  expect(searchLocationHistoryStore.getState().flight?.destination).toHaveLength(1);
  expect(screen.queryByTestId('OriginDestinationPickerScreenTestID')).toBeNull();
});

test('themes are offered until something is typed', async () => {
  await open({ showSpecialDestinations: true });
  await type('r');
  expect(screen.queryByLabelText('Beach')).toBeNull();
  await type('');
  await fireEvent.press(screen.getByLabelText('Beach'));
  expect(onSearchLocationSave).toHaveBeenCalledWith(
    expect.objectContaining({ code: 'L1', type: 'specialDestination', name: 'beach holidays' }),
    false,
  );
  expect(searchLocationHistoryStore.getState()).toEqual({});
});

test('the keyboard opens with the screen, and not once more as it closes', async () => {
  await renderWithProviders(
    <NavigationContainer ref={navigationService.navigationRef}>
      <RootStack.Navigator>
        <RootStack.Screen name="SearchScreen">{() => <Text>form</Text>}</RootStack.Screen>
        <RootStack.Screen name="OriginDestinationSelector" component={OriginDestinationPickerScreen} />
      </RootStack.Navigator>
    </NavigationContainer>,
  );
  const params = { onSearchLocationSave };
  await act(async () => navigationService.navigate('OriginDestinationSelector', params));
  const { focus } = screen.UNSAFE_getByType(TextInput).instance;
  focus.mockClear();
  await act(async () => jest.advanceTimersByTime(1000));
  expect(focus).toHaveBeenCalledTimes(1);
  await act(async () => navigationService.goBack());
  await act(async () => jest.advanceTimersByTime(1000));
  expect(screen.queryByTestId('SearchBoxTextInputTestID')).toBeNull();
  expect(focus).toHaveBeenCalledTimes(1);
});
