import { type ReactNode, useCallback, useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import type { Resource } from '../../../core/resource';
import type { MapBounds } from '../../../core/stores/searchDefaults';
import { useCleanUpOnClose } from '../../../navigation/useCleanUpOnClose';
import { getActionPill, HotelActionPillType } from '../../../ui/components/actions/getActionPill';
import { BasicStatusBarStyle } from '../../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../../ui/statusBar/useStatusBar';
import type { HotelSearchPreferences } from '../../search/model/searchRecords';
import type { HotelCardModel } from '../cards/hotelCard';
import type { HotelPoint } from '../hotelProduct';
import { PreferencesContextProvider } from '../results/PreferencesContext';
import { useHdpGenericErrorToast } from '../results/useHdpGenericErrorToast';
import { HotelMapErrorModal } from './HotelMapErrorModal';
import { HotelMapView, type HotelMapViewProps } from './HotelMapView';
import { mapsTrackingHelper } from './mapsTrackingHelper';
import { useMapIdle } from './useMapIdle';

type Products = { products: readonly unknown[] | null; points?: readonly HotelPoint[] };

type HotelMapContainerProps<Preferences extends HotelSearchPreferences> = Pick<
  HotelMapViewProps,
  'bounds' | 'cards' | 'showFavourite' | 'onFavouritePress' | 'onCardPress'
> & {
  resource: Resource<Products>;
  searchPreferences: Preferences;
  areFiltersApplied: boolean;
  showFilters: () => void;
  /** The same search in a part of the map, or in all of it. */
  searchWindow: (visible: MapBounds | undefined) => void;
  searchAgain: (searchPreferences: Preferences) => void;
  /** The header has changed the search. */
  onSearchPreferencesUpdate: (searchPreferences: Preferences) => void;
  resetError: () => void;
  /** Ends the map's search. */
  cleanUp: () => void;
};

const NO_POINTS: readonly HotelPoint[] = [];

/** What the maps of hotels and of packages have in common. */
export function HotelMapContainer<Preferences extends HotelSearchPreferences>({
  resource,
  searchPreferences,
  cards,
  areFiltersApplied,
  showFilters,
  searchWindow,
  searchAgain,
  onSearchPreferencesUpdate,
  resetError,
  cleanUp,
  ...view
}: HotelMapContainerProps<Preferences>): ReactNode {
  const [selectedId, setSelectedId] = useState<number>();
  const clearSelection = () => setSelectedId(undefined);
  const { isLoading } = resource;
  const { products, points = NO_POINTS } = resource.data ?? {};

  useStatusBar(BasicStatusBarStyle.dark);
  useCleanUpOnClose(cleanUp);
  useEffect(() => () => mapsTrackingHelper.logCloseMap(), []);

  const lastWindow = useRef<MapBounds>(undefined);
  const search = useEffectEvent((preferences: Preferences) => {
    clearSelection();
    lastWindow.current = undefined;
    onSearchPreferencesUpdate(preferences);
  });
  const searched = useRef(searchPreferences);
  useEffect(() => {
    if (searched.current !== searchPreferences) {
      searched.current = searchPreferences;
      search(searchPreferences);
    }
  }, [searchPreferences]);

  const onIdle = useMapIdle((visible) => {
    if (products) {
      lastWindow.current = visible;
      searchWindow(visible);
    } else if (!isLoading) {
      // The last search failed, so the map may still show another city.
      searchAgain(searchPreferences);
    }
  });

  const isEmpty = !products?.length;
  useHdpGenericErrorToast({ resource, resetError, hasErrorView: isEmpty });
  const [isErrorShown, setIsErrorShown] = useState(false);
  const hasFailed = resource.hasError() && isEmpty;
  useEffect(() => setIsErrorShown(hasFailed), [hasFailed]);

  // Stays the same, so that markers are drawn anew only when they change.
  const toggle = useCallback(({ productId, priceDetails }: HotelCardModel) => {
    mapsTrackingHelper.logPillTap(productId, priceDetails.priceTotal);
    setSelectedId((selected) => (productId === selected ? undefined : productId));
  }, []);
  const openFilters = () => {
    clearSelection();
    showFilters();
  };
  const context = useMemo(() => ({ searchPreferences }), [searchPreferences]);
  return (
    <PreferencesContextProvider value={context}>
      <HotelMapView
        {...view}
        cards={cards}
        points={points}
        selectedCard={cards.find(({ productId }) => productId === selectedId)}
        isLoading={isLoading}
        hasFoundNothing={isEmpty && points.length === 0 && !isLoading && !resource.hasError()}
        actionPills={[
          getActionPill(HotelActionPillType.Filter, areFiltersApplied, isLoading || !products, openFilters),
        ]}
        onMarkerPress={toggle}
        onIdle={onIdle}
        onMove={clearSelection}
        onPress={clearSelection}
      />
      <HotelMapErrorModal
        isVisible={isErrorShown}
        onPress={() => {
          setIsErrorShown(false);
          if (products) {
            // It found nothing before it failed. Its filters and order stay.
            searchWindow(lastWindow.current);
          } else {
            searchAgain(searchPreferences);
          }
        }}
        onDismiss={() => setIsErrorShown(false)}
      />
    </PreferencesContextProvider>
  );
}
