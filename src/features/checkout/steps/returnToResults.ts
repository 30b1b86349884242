import type { StackNavigationProp } from '@react-navigation/stack';
import { flightStore } from '../../../core/stores/flightStore';
import type { RootParamList } from '../../../navigation/rootParamList';
import { getSanitizedFlightSearchPreferences } from '../../flights/actions/getSanitizedFlightSearchPreferences';
import { searchFlight } from '../../flights/actions/searchFlight';

type Navigation = Pick<StackNavigationProp<RootParamList>, 'getState' | 'pop'>;

/** They are as they were left. Opened anew, they would begin at the top. */
export function returnToResults(navigation: Navigation): void {
  const { routes, index } = navigation.getState();
  navigation.pop(index - routes.findIndex(({ name }) => name === 'FlightResults'));
}

/** None of the flights that they hold can be bought any more. */
export function refreshResults(navigation: Navigation): void {
  const { searchPreferences } = flightStore.getState();
  void searchFlight(getSanitizedFlightSearchPreferences(searchPreferences));
  returnToResults(navigation);
}
