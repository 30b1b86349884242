import type { NavigationContainerRef, NavigationState } from '@react-navigation/native';
import { LoggingDataLevelTypes, LoggingDataTypes } from '../core/services/developerLog/loggingVocabulary';
import { sendToDeveloperLog } from '../core/services/developerLog/sendToDeveloperLog';
import { ErrorMonitoringApi } from '../core/services/errorMonitoring/errorMonitoringApi';
import { ErrorMonitoringSentry } from '../core/services/errorMonitoring/errorMonitoringSentry';
import { backButton } from '../platform/backButton';
import type { AnyNavigatorState } from './currentRoute';
import { logScreenView } from './logScreenView';
import type { RootParamList, RouteName } from './rootParamList';
import { MainRouteNames } from './routeNames';
import type { TabRoutes } from './routes';

/** The words are fixed: the developer log's viewer looks for them. */
export const NavigationDirectionTypes = {
  Back: 'back',
  Reset: 'reset',
  Forward: 'forward',
} as const;
type NavigationDirectionTypes = (typeof NavigationDirectionTypes)[keyof typeof NavigationDirectionTypes];

/** The parameters that a route asks for; they can be left out when it can do without. */
type RouteArguments<N extends RouteName> = undefined extends RootParamList[N]
  ? [params?: RootParamList[N]]
  : [params: RootParamList[N]];

const navigationRef: { current: NavigationContainerRef<RootParamList> | null } = { current: null };
let lastRouteName: string | undefined;

/** The container, once it can navigate. */
function readyContainer(): NavigationContainerRef<RootParamList> | undefined {
  return navigationRef.current?.isReady() ? navigationRef.current : undefined;
}

function publishLoggingEventForNavigationChanges(
  directionType: NavigationDirectionTypes,
  newScreen?: string,
  params?: object,
): void {
  sendToDeveloperLog('navigation', LoggingDataTypes.Navigation, LoggingDataLevelTypes.Info, {
    directionType,
    newScreen,
    params,
  });
}

const tabsOnly: Readonly<Record<keyof TabRoutes, true>> = { Home: true, FlashSalesScreen: true };

/** A tab that is no screen of the stack as well is opened through the bottom tabs, which close what lies on them. */
function targetOf(name: string, params: object | undefined) {
  return name in tabsOnly
    ? { name: MainRouteNames.MainBottomTab, params: { screen: name, params } }
    : { name, params };
}

/** The navigators inside the screen in front come first, and hand on what they don't know. */
function isKnownInFront(name: string, { routeNames, routes, index = 0 }: AnyNavigatorState): boolean {
  const inner = routes[index]?.state;
  return (routeNames?.includes(name) ?? false) || (inner !== undefined && isKnownInFront(name, inner));
}

/** A tab can be switched off, and a screen can be missing in this version. */
function isThere(name: string, state: NavigationState): boolean {
  const { routes } = state;
  if (!(name in tabsOnly)) {
    return isKnownInFront(name, state);
  }
  const tabs = routes.find((route) => route.name === MainRouteNames.MainBottomTab)?.state;
  return tabs?.routeNames?.includes(name) ?? true;
}

/**
 * A screen that is open already is gone back to instead of being opened a second time. A move to a screen that isn't
 * there changes nothing and is reported. Tells whether the screen opens.
 */
function navigate<N extends RouteName>(name: N, ...[params]: RouteArguments<N>): boolean {
  const container = readyContainer();
  const state = container?.getRootState();
  if (state && !isThere(name, state)) {
    void ErrorMonitoringApi.getInstance().recordErrorByName('NavigationToMissingScreen', { screen: name });
    return false;
  }
  container?.dispatch({ type: 'NAVIGATE', payload: { ...targetOf(name, params), pop: true } });
  publishLoggingEventForNavigationChanges(NavigationDirectionTypes.Forward, name, params);
  return container !== undefined;
}

function replace<N extends RouteName>(name: N, ...[params]: RouteArguments<N>): void {
  readyContainer()?.dispatch({ type: 'REPLACE', payload: { name, params } });
}

function canGoBack(): boolean {
  return readyContainer()?.canGoBack() ?? false;
}

function goBack(): void {
  const container = readyContainer();
  if (container && !container.canGoBack()) {
    return;
  }
  container?.goBack();
  publishLoggingEventForNavigationChanges(NavigationDirectionTypes.Back);
}

function getState(): NavigationState | undefined {
  return readyContainer()?.getRootState();
}

/** The root stack's state while something lies on its first screen. */
function stateWithOpenScreens(): NavigationState | undefined {
  const state = getState();
  return state && state.routes.length > 1 ? state : undefined;
}

function pop(): void {
  if (stateWithOpenScreens()) {
    navigationRef.current?.dispatch({ type: 'POP', payload: { count: 1 } });
  }
  publishLoggingEventForNavigationChanges(NavigationDirectionTypes.Back);
}

function popToTop(): void {
  const state = stateWithOpenScreens();
  if (state) {
    // Without a target a stack inside the focused screen would take it for its own.
    navigationRef.current?.dispatch({ type: 'POP_TO_TOP', target: state.key });
  }
  publishLoggingEventForNavigationChanges(NavigationDirectionTypes.Reset);
}

function reset(state: NavigationState): void {
  readyContainer()?.reset(state);
  publishLoggingEventForNavigationChanges(NavigationDirectionTypes.Reset);
}

function onReady(
  errorMonitoring: Pick<
    ErrorMonitoringSentry,
    'getNavigationInstrumentation'
  > = ErrorMonitoringSentry.getInstance(),
): void {
  lastRouteName = navigationRef.current?.getCurrentRoute()?.name;
  errorMonitoring.getNavigationInstrumentation().registerNavigationContainer(navigationRef);
  backButton.connect({ canGoBack, goBack });
}

function onStateChange(
  _state?: unknown,
  screenViewLogger: (routeName: string) => unknown = logScreenView,
  onScreenChange?: () => void,
): void {
  const routeName = navigationRef.current?.getCurrentRoute()?.name;
  if (routeName !== undefined && routeName !== lastRouteName) {
    screenViewLogger(routeName);
    onScreenChange?.();
  }
  lastRouteName = routeName;
  backButton.update();
}

/** The app's own way to navigate, for whatever is no screen. The main navigator binds its container to it. */
export const navigationService = {
  navigationRef,
  navigate,
  replace,
  goBack,
  canGoBack,
  getState,
  popToTop,
  pop,
  reset,
  onReady,
  onStateChange,
};
export type NavigationService = typeof navigationService;
