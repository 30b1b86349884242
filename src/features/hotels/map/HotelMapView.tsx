import { useMemo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { FadeIn, FadeOut, SlideInDown, SlideOutDown } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { MapBounds } from '../../../core/stores/searchDefaults';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { MapCircles, MapMarker, MapProps, MapRegion } from '../../../platform/map/mapTypes';
import {
  type ActionPill,
  ActionPillsList,
  ActionPillsListType,
} from '../../../ui/components/actions/ActionPillsList';
import { Spinner } from '../../../ui/components/Spinner';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import type { HotelCardModel } from '../cards/hotelCard';
import type { HotelPoint } from '../hotelProduct';
import { CityMap } from './CityMap';
import { chooseReadable, getReaches, getZoom } from './chooseReadable';
import { HotelMapCard, type HotelMapCardProps } from './HotelMapCard';
import { HotelMapMarker } from './HotelMapMarker';
import { toMapView } from './mapGeometry';
import { mapShadow } from './markerStyles';

export type HotelMapViewProps = Pick<HotelMapCardProps, 'showFavourite' | 'onFavouritePress'> &
  Pick<MapProps, 'onIdle' | 'onMove' | 'onPress'> & {
    /** With a price each. */
    cards: readonly HotelCardModel[];
    /** All further hotels, as dots. */
    points: readonly HotelPoint[];
    /** What the map shows when these change. */
    bounds: MapBounds;
    selectedCard?: HotelCardModel;
    isLoading: boolean;
    hasFoundNothing: boolean;
    actionPills: readonly ActionPill[];
    onMarkerPress: (card: HotelCardModel) => void;
    onCardPress: (productId: number, position: number) => void;
  };

/** The hotels of a search on the map of their city. */
export function HotelMapView({
  cards,
  points,
  bounds,
  selectedCard,
  isLoading,
  hasFoundNothing,
  actionPills,
  onMarkerPress,
  onCardPress,
  onIdle,
  onMove,
  onPress,
  ...favourite
}: HotelMapViewProps) {
  const margin = Device.getHorizontalMarginValueBasedOnScreenSize();
  const { bottom } = useSafeAreaInsets();
  const region = useMemo<MapRegion>(() => ({ bounds: toMapView(bounds), padding: PADDING }), [bounds]);
  const dots = useMemo<MapCircles[]>(
    () => [{ ...dotStyle, at: points.map(({ lng, lat }) => [lng, lat]) }],
    [points],
  );
  const { width } = useWindowDimensions();
  const [zoom, setZoom] = useState(() => getZoom(toMapView(bounds), width - 2 * PADDING));
  const readable = useMemo(() => chooseReadable(cards, zoom), [cards, zoom]);
  const reaches = useMemo(
    () =>
      getReaches(
        cards.filter((card) => !readable.has(card)),
        zoom,
      ),
    [cards, readable, zoom],
  );
  const markers = useMemo(
    () =>
      cards.map(
        (card): MapMarker => ({
          id: String(card.productId),
          at: [card.accommodation.longitude, card.accommodation.latitude],
          layer: card === selectedCard ? 2 : Number(readable.has(card)),
          view: (
            <HotelMapMarker
              hotelName={card.accommodation.name}
              price={card.soldOut ? undefined : card.priceDetails.price}
              mainPromotionType={card.promotions[0]?.promotionType}
              isSelected={card === selectedCard}
              isSmall={!readable.has(card) && card !== selectedCard}
              reach={reaches.get(card)}
              onPress={() => onMarkerPress(card)}
            />
          ),
        }),
      ),
    [cards, readable, reaches, selectedCard, onMarkerPress],
  );
  return (
    <View style={styles.screen}>
      <CityMap
        region={region}
        minZoom={1}
        maxZoom={22}
        markers={markers}
        circles={dots}
        label={getLocalizedValueFor('mobile_app.hdp.filters.map')}
        onIdle={(visible, isTravellersMove) => {
          setZoom(getZoom(visible, width));
          onIdle?.(visible, isTravellersMove);
        }}
        onMove={onMove}
        onPress={onPress}
      />
      {isLoading && (
        <Animated.View entering={FadeIn} exiting={FadeOut} style={styles.top}>
          <View style={styles.loader}>
            <Spinner size={16} testID="HotelMapLoader" />
          </View>
        </Animated.View>
      )}
      {hasFoundNothing && (
        <View style={[styles.note, { bottom: bottom + LayoutDimensions.spacing4x }]}>
          <Text aria-live="polite" style={styles.noteText}>
            {getLocalizedValueFor('mobile_app.hdp.no_results_found.title')}
          </Text>
        </View>
      )}
      {selectedCard && (
        <Animated.View
          entering={SlideInDown}
          exiting={SlideOutDown}
          style={[styles.card, { left: margin, right: margin, bottom: bottom + LayoutDimensions.spacing2x }]}
        >
          <HotelMapCard
            {...favourite}
            hotelCard={selectedCard}
            onPress={() => onCardPress(selectedCard.productId, cards.indexOf(selectedCard))}
          />
        </Animated.View>
      )}
      <ActionPillsList
        type={ActionPillsListType.Light}
        actionPills={actionPills}
        containerStyle={[styles.pills, { left: margin }]}
      />
    </View>
  );
}

const PADDING = 48;
const TOP = LayoutDimensions.spacing4x;

const dotStyle = {
  id: 'dots',
  groupRadius: 10,
  paint: {
    'circle-radius': 2,
    'circle-color': Color.gray0,
    'circle-stroke-width': 1,
    'circle-stroke-color': Color.gray400,
  },
} satisfies Omit<MapCircles, 'at'>;

const bubble = {
  borderWidth: 1,
  borderRadius: 24,
  borderColor: Color.gray100,
  backgroundColor: Color.gray0,
  boxShadow: mapShadow,
};

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: Color.gray50 },
  top: { position: 'absolute', top: TOP, alignSelf: 'center', pointerEvents: 'none' },
  loader: { ...bubble, padding: LayoutDimensions.spacing2x },
  note: {
    ...bubble,
    position: 'absolute',
    alignSelf: 'center',
    paddingVertical: LayoutDimensions.spacing3x,
    paddingHorizontal: LayoutDimensions.spacing4x,
    pointerEvents: 'none',
  },
  noteText: generateFontStyleWith(FontFamily.ubuntuBold, FontType.body2, FontAlignment.center, Color.gray800),
  card: { position: 'absolute' },
  pills: { top: TOP, bottom: 'auto', alignSelf: 'flex-start', boxShadow: mapShadow },
});
