import { FlashList, type FlashListRef, type ListRenderItem } from '@shopify/flash-list';
import { memo, type ReactElement, useCallback, useDeferredValue, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { ListCell } from '../../../platform/ListCell';
import { Later } from '../../../ui/components/Later';
import { ListGap } from '../../../ui/components/lists/ListGap';
import { Device } from '../../../ui/tokens/device';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import type { FlightError } from '../flightError';
import type { FlightOffer, SearchOptions } from '../flightRecords';
import { shouldApplyRyanairLogic } from '../offer/shouldApplyRyanairLogic';
import { areFlightsOfUse } from './areFlightsOfUse';
import { EnableNotificationAlertBox } from './EnableNotificationAlertBox';
import { FlightFunnelErrorScreen, FlightFunnelNoResultsErrorScreen } from './FlightFunnelErrorScreen';
import { FlightResultsCard } from './FlightResultsCard';
import { FlightResultsFailure } from './FlightResultsFailure';
import { FlightResultsFooter } from './FlightResultsFooter';
import { FlightResultsLoader } from './FlightResultsLoader';

/** The card below the offer of push messages. */
const PROMPT_POSITION = 3;
/** In points beyond the screen. The cards in view come first when the list has just been filled. */
const DrawnAhead = { first: 0, later: 250 } as const;

type FlightResultsBodyProps = {
  /** Of a new search: there is nothing to show yet. */
  isLoading: boolean;
  /** Another order, a filter or the next page is on its way. */
  isRefreshing: boolean;
  shouldShowNotificationPermissionsBox: boolean;
  flights?: FlightOffer[];
  searchOptions?: SearchOptions;
  error?: FlightError;
  /** Scrolls with the cards. */
  ListHeaderComponent?: ReactElement;
  onShowMorePress: () => void;
  onFlightSelected: (flight: FlightOffer, index: number) => void;
  onErrorPress?: () => void;
  onEmptyResultsCTAPress?: () => void;
  onNotificationBoxPress: () => void;
};

const doNothing = () => undefined;

export const FlightResultsBody = memo(function FlightResultsBody({
  isLoading,
  error,
  flights,
  searchOptions,
  onErrorPress = doNothing,
  ...list
}: FlightResultsBodyProps) {
  if (isLoading) {
    return <FlightResultsLoader />;
  }
  if (error !== undefined && !areFlightsOfUse(flights, error)) {
    return <FlightFunnelErrorScreen error={error} onPress={onErrorPress} />;
  }
  return flights && searchOptions ? (
    <FlightResultsList
      {...list}
      flights={flights}
      searchOptions={searchOptions}
      hasFailed={error !== undefined}
      onRetryPress={onErrorPress}
    />
  ) : null;
});

type ListProps = Omit<FlightResultsBodyProps, 'isLoading' | 'error' | 'onErrorPress'> & {
  /** The last change of the list came to nothing. */
  hasFailed: boolean;
  onRetryPress: () => void;
  flights: FlightOffer[];
  searchOptions: SearchOptions;
};

function FlightResultsList({
  isRefreshing,
  hasFailed,
  onRetryPress,
  shouldShowNotificationPermissionsBox,
  flights,
  searchOptions,
  ListHeaderComponent,
  onShowMorePress,
  onFlightSelected,
  onEmptyResultsCTAPress = doNothing,
  onNotificationBoxPress,
}: ListProps) {
  const { currentPage = 1, numberOfPages = 1 } = searchOptions;
  const list = useListFromTop(flights);
  // The cards come first.
  const isPromptVisible = useDeferredValue(shouldShowNotificationPermissionsBox, false);
  /** What the list was shown with when its next page was asked for: another order or choice brings other options. */
  const [grownOptions, setGrownOptions] = useState<SearchOptions>();
  const isGrowing = grownOptions === searchOptions;
  const isOutdated = isRefreshing && !isGrowing;
  const drawnAhead = useDeferredValue(isOutdated ? DrawnAhead.first : DrawnAhead.later, DrawnAhead.first);
  const hasChangeFailed = hasFailed && !isGrowing;

  const renderItem: ListRenderItem<FlightOffer> = useCallback(
    ({ item, index }) => (
      <>
        {index === PROMPT_POSITION && (
          <EnableNotificationAlertBox isVisible={isPromptVisible} onPress={onNotificationBoxPress} />
        )}
        <Offer flight={item} index={index} searchOptions={searchOptions} onPress={onFlightSelected} />
      </>
    ),
    [searchOptions, isPromptVisible, onNotificationBoxPress, onFlightSelected],
  );

  return (
    <FlashList
      ref={list}
      data={flights}
      keyExtractor={getKey}
      getItemType={getItemType}
      renderItem={renderItem}
      CellRendererComponent={ListCell}
      drawDistance={drawnAhead}
      // Cards that have left the view aren't kept: another order would draw them anew before it shows the first.
      maxItemsInRecyclePool={0}
      // Another order brings other cards to the top: staying with the one in view would hide them.
      maintainVisibleContentPosition={STAY}
      ItemSeparatorComponent={ListGap}
      ListHeaderComponent={
        <>
          {ListHeaderComponent}
          {hasChangeFailed && <FlightResultsFailure onRetryPress={onRetryPress} />}
        </>
      }
      ListEmptyComponent={<FlightFunnelNoResultsErrorScreen onPress={onEmptyResultsCTAPress} />}
      ListFooterComponent={
        flights.length > 0 ? (
          <Later>
            <FlightResultsFooter
              isLoading={isRefreshing}
              hasFailed={hasFailed && isGrowing}
              // The next page would continue the list that couldn't be had.
              shouldShowMore={currentPage < numberOfPages && !hasChangeFailed}
              onShowMorePress={() => {
                setGrownOptions(searchOptions);
                onShowMorePress();
              }}
            />
          </Later>
        ) : undefined
      }
      contentContainerStyle={{
        paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize(),
        // With the footer's own, it lets the end of the list rise above the pills.
        paddingBottom: LayoutDimensions.spacing8x,
      }}
      style={isOutdated ? styles.outdated : undefined}
      testID="FlightResultsScreenFlatListTestID"
    />
  );
}

type OfferProps = {
  flight: FlightOffer;
  index: number;
  searchOptions: SearchOptions;
  onPress: (flight: FlightOffer, index: number) => void;
};

/** Kept while only the list around it changes. */
const Offer = memo(function Offer({ flight, index, searchOptions, onPress }: OfferProps) {
  return (
    <FlightResultsCard
      searchOptions={searchOptions}
      flight={flight}
      testID={`#${index}FlightResults`}
      onPress={() => onPress(flight, index)}
      shouldShowAgencyFees={shouldApplyRyanairLogic(flight) ?? false}
    />
  );
});

/** A list that is replaced begins at its top; one that grows stays where it is. */
function useListFromTop(flights: readonly FlightOffer[]) {
  const list = useRef<FlashListRef<FlightOffer>>(null);
  const [first] = flights;
  const shownFirst = useRef(first);
  useEffect(() => {
    if (shownFirst.current !== first) {
      shownFirst.current = first;
      list.current?.scrollToOffset({ offset: 0, animated: false });
    }
  }, [first]);
  return list;
}

const STAY = { disabled: true };
const getKey = ({ mac }: FlightOffer) => mac;
const getItemType = ({ inbound }: FlightOffer, index: number) =>
  index === PROMPT_POSITION ? 'prompt' : inbound ? 'return' : 'oneWay';

const styles = StyleSheet.create({
  outdated: { opacity: 0.5 },
});
