import { useCallback, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnalyticsTracker } from '../../../core/services/analytics/useAnalyticsTracker';
import { flightStore } from '../../../core/stores/flightStore';
import { useFullScreenModalHeight } from '../../../ui/components/sheets/useFullScreenModalHeight';
import { Color } from '../../../ui/tokens/color';
import { useAppStateEffect } from '../../../ui/utilities/useAppStateEffect';
import { shouldOfferNotifications } from '../../consent/notifications/shouldOfferNotifications';
import { updateNotificationsPermission } from '../../consent/notifications/updateNotificationsPermission';
import { travellerHelper } from '../../search/model/travellerHelper';
import type { CheckoutFlight } from '../checkoutFlight';
import { FlightDetailModal } from '../detail/FlightDetailModal';
import { FlightResultsFilters } from '../filters/FlightResultsFilters';
import { FlightResultsPillsContainer } from '../filters/FlightResultsPillsContainer';
import type { FlightError } from '../flightError';
import type { FlightFilters } from '../flightFilters';
import type { FilterType } from '../flightFilterVocabulary';
import type { FlightOffer, SearchOptions } from '../flightRecords';
import type { FlightVoucher } from '../links/flightVoucher';
import { FlightResultsBody } from './FlightResultsBody';
import { FlightResultsHeader } from './FlightResultsHeader';
import { logVoucherEvent } from './logVoucherEvent';
import { WelcomeVoucher } from './WelcomeVoucher';

type SearchResultsScreenProps = {
  /** The offer whose details are open, or were last. */
  selectedFlight?: CheckoutFlight | null;
  flights?: FlightOffer[];
  isLoading: boolean;
  error?: FlightError;
  searchOptions?: SearchOptions;
  searchId?: string;
  flightShareUrl: string;
  /** Brought by the link that opened the results. */
  voucher?: FlightVoucher | null;
  web2appSearchId?: string;
  onFlightSelected: (flight: FlightOffer, index: number) => void;
  onFlightPriceSelected: (priceType: string) => void;
  onFiltersUpdated: (filters: FlightFilters) => void;
  onShowMorePress?: () => void;
  onErrorCTAPress?: () => void;
};

const doNothing = () => undefined;

/** The offers of a search, with everything that opens over them. */
export function SearchResultsScreen({
  selectedFlight,
  flights,
  isLoading,
  error,
  searchOptions,
  searchId,
  flightShareUrl,
  voucher,
  web2appSearchId,
  onFlightSelected,
  onFlightPriceSelected,
  onFiltersUpdated,
  onShowMorePress = doNothing,
  onErrorCTAPress = doNothing,
}: SearchResultsScreenProps) {
  const searchPreferences = flightStore((state) => state.searchPreferences);
  const { origin, destination, adultsNumber = 0, children = [] } = searchPreferences ?? {};
  const height = useFullScreenModalHeight();
  const { isPromptWanted, askForNotifications } = useNotificationPrompt();
  // The search whose flight is open. Another search closes it: its flight may have left days ago.
  const [detailedSearch, setDetailedSearch] = useState<typeof searchPreferences>();
  const [filterType, setFilterType] = useState<FilterType | null>(null);
  const [isFiltersModalVisible, setIsFiltersModalVisible] = useState(false);
  const { isVoucherVisible, closeVoucher } = useVoucher(voucher, web2appSearchId);

  useEffect(() => {
    if (error !== undefined) {
      setIsFiltersModalVisible(false);
    }
  }, [error]);

  const openDetail = useCallback(
    (flight: FlightOffer, index: number) => {
      setDetailedSearch(searchPreferences);
      onFlightSelected(flight, index);
    },
    [searchPreferences, onFlightSelected],
  );
  const continueWith = (priceType: string) => {
    setDetailedSearch(undefined);
    onFlightPriceSelected(priceType);
  };
  const openFilters = useCallback((type: FilterType) => {
    setIsFiltersModalVisible(true);
    setFilterType(type);
  }, []);
  const closeFilters = () => {
    setIsFiltersModalVisible(false);
    setFilterType(null);
  };
  const filters = searchOptions?.filters;
  const clearFilter = useCallback(
    (type: FilterType) => {
      if (filters) {
        filters.clean(type);
        onFiltersUpdated(filters);
      }
    },
    [filters, onFiltersUpdated],
  );
  const clearFilters = useCallback(() => {
    if (filters) {
      filters.cleanAll();
      onFiltersUpdated(filters);
    }
  }, [filters, onFiltersUpdated]);
  const isRefreshing = isLoading && flights !== undefined;
  const isEmpty = flights?.length === 0;
  // Kept, so that the list isn't drawn anew while something opens over it.
  const listHeader = useMemo(
    () => (
      <>
        <FlightResultsHeader
          // Counted is what can be seen: a reply may lack the flights that it counts.
          searchOptions={isEmpty ? { ...searchOptions, resultsAfterFiltering: 0 } : searchOptions}
          isLoading={isRefreshing}
        />
        <FlightResultsFilters
          searchOptions={searchOptions}
          selectedFilterType={filterType}
          onChipPress={openFilters}
          onClearPress={clearFilter}
          onClearAllPress={clearFilters}
        />
      </>
    ),
    [searchOptions, isEmpty, isRefreshing, filterType, openFilters, clearFilter, clearFilters],
  );

  return (
    <View style={styles.screen}>
      {/* Before the list: by keyboard they would come after its last card. */}
      <FlightResultsPillsContainer
        isModalVisible={isFiltersModalVisible}
        selectedFilterType={filterType}
        openModal={openFilters}
        closeModal={closeFilters}
        updateFilterType={setFilterType}
      />
      <FlightResultsBody
        isLoading={isLoading && flights === undefined}
        isRefreshing={isRefreshing}
        shouldShowNotificationPermissionsBox={isPromptWanted}
        flights={flights}
        searchOptions={searchOptions}
        error={error}
        ListHeaderComponent={listHeader}
        onShowMorePress={onShowMorePress}
        onFlightSelected={openDetail}
        onErrorPress={onErrorCTAPress}
        onEmptyResultsCTAPress={clearFilters}
        onNotificationBoxPress={askForNotifications}
      />
      {origin && destination && (
        <FlightDetailModal
          isVisible={detailedSearch === searchPreferences}
          height={height}
          flight={selectedFlight}
          searchID={searchId}
          locations={[origin, destination]}
          numberOfTravellers={travellerHelper.getTotalNumber([{ adultsNumber, children }])}
          shareUrl={flightShareUrl}
          onContinue={continueWith}
          onClose={() => setDetailedSearch(undefined)}
        />
      )}
      <WelcomeVoucher
        voucher={voucher}
        isVisible={isVoucherVisible}
        web2appSearchId={web2appSearchId}
        onClose={closeVoucher}
      />
    </View>
  );
}

/** Push messages are offered until they are allowed, which may also happen in the system's settings. */
function useNotificationPrompt() {
  const [isPromptWanted, setIsPromptWanted] = useState(false);
  const checkPermission = useCallback(async () => {
    setIsPromptWanted(await shouldOfferNotifications());
  }, []);
  useEffect(() => void checkPermission(), [checkPermission]);
  useAppStateEffect('active', checkPermission);

  const askForNotifications = useCallback(() => {
    void updateNotificationsPermission().then(checkPermission);
  }, [checkPermission]);
  return { isPromptWanted, askForNotifications };
}

function useVoucher(voucher: FlightVoucher | null | undefined, web2appSearchId: string | undefined) {
  const analytics = useAnalyticsTracker();
  const [isVoucherVisible, setIsVoucherVisible] = useState(false);
  const show = useEffectEvent(() => {
    logVoucherEvent(analytics, 'shown', web2appSearchId);
    setIsVoucherVisible(true);
  });
  useEffect(() => {
    if (voucher) {
      show();
    }
  }, [voucher]);

  const closeVoucher = () => {
    logVoucherEvent(analytics, 'closed', web2appSearchId);
    setIsVoucherVisible(false);
  };
  return { isVoucherVisible, closeVoucher };
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Color.gray50 } });
