import type { NavigationState, PartialState, Route } from '@react-navigation/native';

type AnyState = NavigationState | PartialState<NavigationState>;
type CurrentRoute = Omit<Route<string>, 'key'> & { key?: string; state?: AnyState };

/** The route that the traveller sees, however deep it lies. */
export function findCurrentRoute(state: AnyState | undefined): CurrentRoute | undefined {
  const route: CurrentRoute | undefined = state?.index === undefined ? undefined : state.routes[state.index];
  return route && (findCurrentRoute(route.state) ?? route);
}

/** A route that opens a navigator on one of its screens counts as that screen. */
export function getRouteName({ name, params }: Pick<CurrentRoute, 'name' | 'params'>): string {
  const screen = params && 'screen' in params ? params.screen : undefined;
  return typeof screen === 'string' && screen ? screen : name;
}
