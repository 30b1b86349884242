import type { NavigationState, PartialState, Route } from '@react-navigation/native';

/** The state of a navigator, also of one that opens just now. */
export type AnyNavigatorState = NavigationState | PartialState<NavigationState>;
type CurrentRoute = Omit<Route<string>, 'key'> & { key?: string; state?: AnyNavigatorState };

/** The route that the traveller sees, however deep it lies. */
export function findCurrentRoute(state: AnyNavigatorState | undefined): CurrentRoute | undefined {
  const route: CurrentRoute | undefined = state?.index === undefined ? undefined : state.routes[state.index];
  return route && (findCurrentRoute(route.state) ?? route);
}

/** A route that opens a navigator on one of its screens counts as that screen. */
export function getRouteName({ name, params }: Pick<CurrentRoute, 'name' | 'params'>): string {
  const screen = params && 'screen' in params ? params.screen : undefined;
  return typeof screen === 'string' && screen ? screen : name;
}
