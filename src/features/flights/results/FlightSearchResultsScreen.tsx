import type { StackScreenProps } from '@react-navigation/stack';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { flightStore } from '../../../core/stores/flightStore';
import { userStore } from '../../../core/stores/userStore';
import { UserSubscription } from '../../../core/user/userSubscription';
import type { RootParamList } from '../../../navigation/rootParamList';
import { BasicStatusBarStyle } from '../../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../../ui/statusBar/useStatusBar';
import { flightFunnelStore } from '../../checkout/store/flightFunnelStore';
import type { FlightSearchPreferences, SearchLocation } from '../../search/model/searchRecords';
import { applyFlightFilters } from '../actions/applyFlightFilters';
import { flightErrorParser } from '../actions/flightErrorParser';
import { getSanitizedFlightSearchPreferences } from '../actions/getSanitizedFlightSearchPreferences';
import { loadMoreFlights } from '../actions/loadMoreFlights';
import { searchFlight } from '../actions/searchFlight';
import { updateSearchFlight } from '../actions/updateSearchFlight';
import { FlightError } from '../flightError';
import { FlightFilters } from '../flightFilters';
import { FlightSortingStrategy } from '../flightFilterVocabulary';
import { type FlightOffer, SearchOptions } from '../flightRecords';
import { getPlaceName } from '../getPlaceName';
import { areFlightsOfUse } from './areFlightsOfUse';
import { continueToCheckout } from './continueToCheckout';
import { FlightSearchEditableHeaderContainer } from './FlightSearchEditableHeaderContainer';
import { logDetailOpened, logResultsShown } from './resultsTracking';
import { SearchResultsScreen } from './SearchResultsScreen';

/** Part of this screen's file, which it brings early. */
export { FlightResultsRehearsal } from './FlightResultsRehearsal';

const trackingHelper = diContainer.get(ServiceKeys.FlightSearchResultsTrackingHelper);

type Props = StackScreenProps<RootParamList, 'FlightResults'>;

/** Searches whenever the stored search changes, and leads from a card to the checkout of its flight. */
export default function FlightSearchResultsScreen({ navigation, route }: Props) {
  const searchPreferences = flightStore((state) => state.searchPreferences);
  const { data: flights, isLoading, error } = flightStore((state) => state.searchResource);
  const searchOptions = flightStore((state) => state.searchOptions);
  const searchId = flightStore((state) => state.searchId);
  const searchUrl = flightStore((state) => state.searchUrl);
  const web2appSearchId = flightStore((state) => state.web2appSearchId);
  const selectedFlight = flightFunnelStore((state) => state.flight);
  const [isStarted, setIsStarted] = useState(false);
  const visit = useVisit(route.params);
  useStatusBar(BasicStatusBarStyle.dark);

  useEffect(() => {
    if (searchPreferences) {
      navigation.setOptions({ title: describeTrip(searchPreferences) });
      void searchFlight(getSanitizedFlightSearchPreferences(searchPreferences), getFirstOptions());
    }
    setIsStarted(true);
  }, [navigation, searchPreferences]);

  useResultsShown(searchId, isLoading, searchOptions?.results);

  const recover = useCallback(() => {
    if (error === FlightError.NO_RESULTS) {
      navigation.pop();
    } else if (searchOptions && areFlightsOfUse(flights, error)) {
      void updateSearchFlight(searchOptions);
    } else {
      void searchFlight(getSanitizedFlightSearchPreferences(searchPreferences));
    }
  }, [navigation, error, searchPreferences, flights, searchOptions]);

  return (
    // Filters and the search form of the visit before don't lie over what a link has opened.
    <FlightSearchEditableHeaderContainer key={visit}>
      <SearchResultsScreen
        selectedFlight={selectedFlight}
        // When the screen opens, the store still holds the flights of the search before.
        flights={isStarted ? flights : undefined}
        isLoading={isLoading || !isStarted}
        error={error === undefined ? undefined : (flightErrorParser(error) ?? undefined)}
        searchOptions={searchOptions}
        searchId={searchId}
        flightShareUrl={searchUrl}
        voucher={route.params?.voucher}
        web2appSearchId={web2appSearchId}
        onFlightSelected={selectFlight}
        onFlightPriceSelected={continueToCheckout}
        onFiltersUpdated={applyFlightFilters}
        onShowMorePress={loadMoreFlights}
        onErrorCTAPress={recover}
      />
    </FlightSearchEditableHeaderContainer>
  );
}

function selectFlight(flight: FlightOffer, index: number): void {
  const { searchId = '' } = flightStore.getState();
  const clickId = trackingHelper.generateUniqueClickId(searchId);
  logDetailOpened(trackingHelper, flight, index, clickId);
  flightStore.setState({ clickId });
  flightFunnelStore.getState().chooseFlight(flight);
}

const nameOf = (place?: SearchLocation) => place && getPlaceName(place);

const describeTrip = ({ origin, destination }: FlightSearchPreferences) =>
  `${nameOf(origin)} - ${nameOf(destination)}`;

/** The back end shows what a membership would save to travellers who don't have one yet. */
function getFirstOptions(): SearchOptions {
  const isProspect = userStore.getState().userSubscription === UserSubscription.prospect;
  return new SearchOptions(new FlightFilters(FlightSortingStrategy.best, isProspect));
}

/** Counts how often the screen was opened: a link can lead to it while it is open. */
function useVisit(params: Props['route']['params']): number {
  const [last, setLast] = useState({ params, visit: 0 });
  if (last.params !== params) {
    setLast({ params, visit: last.visit + 1 });
  }
  return last.visit;
}

/** Tells of the results of a search once; `loadMoreFlights` tells of its further pages. */
function useResultsShown(searchId: string | undefined, isLoading: boolean, results: number | undefined) {
  const toldSearchId = useRef(searchId);
  const tell = useEffectEvent(() => {
    if (searchId && searchId !== toldSearchId.current) {
      toldSearchId.current = searchId;
      logResultsShown();
    }
  });
  useEffect(() => {
    if (searchId && !isLoading && results) {
      tell();
    }
  }, [searchId, isLoading, results]);
}
