import '../registrationRoot';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '../../../testing/renderWithProviders';
import { appStore } from '../../features/home/appStore';
import { initialState } from '../../features/home/appUpdate/appUpdateSlice';
import { ConsentNavigationHelper } from '../../navigation/helpers/consentNavigationHelper';
import { RootStack } from '../../navigation/rootStack';
import { networkStore } from '../connectivity/networkStore';
import { createStartUpTasks } from '../startUp/createStartUpTasks';
import { beginStartUp } from '../startUp/startUpWork';
import { Task, type TaskStep } from '../startUp/task';
import { LoadingSplashScreen } from './LoadingSplashScreen';
import { shouldGoToConsentOnboarding } from './shouldGoToConsentOnboarding';

jest.mock('../startUp/createStartUpTasks', () => ({ createStartUpTasks: jest.fn() }));
jest.mock('./shouldGoToConsentOnboarding');

const mustAskForConsent = jest.mocked(shouldGoToConsentOnboarding);
const openOnboarding = jest
  .spyOn(ConsentNavigationHelper, 'navigateToConsentOnboarding')
  .mockImplementation(() => undefined);
const close = jest.fn();

const done: TaskStep = () => new Promise((resolve) => setTimeout(resolve, 1));
const failing: TaskStep = async () => {
  await done();
  throw new Error('broken');
};

function prepare(tasks: TaskStep[][] = [[done, done], [done]]) {
  const createTask = (steps: TaskStep[]) =>
    Object.assign(new Task({ recordError: async () => undefined }), { steps });
  jest.mocked(createStartUpTasks).mockReturnValue(tasks.map(createTask));
}

async function start(tasks?: TaskStep[][]) {
  prepare(tasks);
  await renderWithProviders(
    <NavigationContainer>
      <RootStack.Navigator screenOptions={{ headerShown: false }}>
        <RootStack.Screen name="SplashScreen" component={LoadingSplashScreen} initialParams={{ close }} />
      </RootStack.Navigator>
    </NavigationContainer>,
  );
}
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  mustAskForConsent.mockReturnValue(false);
  appStore.setState(initialState);
  networkStore.setState({ isReadyToShowNetworkAlert: false });
});
afterEach(() => jest.useRealTimers());

test('the tabs come once, half a second after the work, even when several tasks fail', async () => {
  await start([[failing], [done], [failing]]);
  await pass(400);
  expect(close).not.toHaveBeenCalled();
  await pass(1000);
  expect(close).toHaveBeenCalledTimes(1);
  expect(networkStore.getState().isReadyToShowNetworkAlert).toBe(true);
});

test('a traveller who hasn’t chosen is asked first', async () => {
  mustAskForConsent.mockReturnValue(true);
  await start();
  await pass(600);
  expect(openOnboarding).toHaveBeenCalledWith(close);
  expect(close).not.toHaveBeenCalled();
});

test('an update holds the start until it is put off', async () => {
  appStore.setState({ isUpdateAvailable: true });
  await start();
  await pass(2000);
  expect(close).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByText('Later'));
  await pass(600);
  expect(close).toHaveBeenCalledTimes(1);
});

test('work that was done before counts, and so does the time since', async () => {
  prepare([[done], [failing]]);
  void beginStartUp();
  await pass(300);
  await start([[() => new Promise(() => undefined)]]);
  await pass(150);
  expect(close).not.toHaveBeenCalled();
  await pass(100);
  expect(close).toHaveBeenCalledTimes(1);
});
