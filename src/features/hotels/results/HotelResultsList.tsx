import { FlashList, type FlashListRef, type ListRenderItem } from '@shopify/flash-list';
import {
  memo,
  type ReactElement,
  type Ref,
  type RefObject,
  useCallback,
  useDeferredValue,
  useEffect,
  useImperativeHandle,
  useMemo,
  useRef,
} from 'react';
import { ListCell } from '../../../platform/ListCell';
import { growingList } from '../../../ui/components/lists/growingList';
import { ListGap } from '../../../ui/components/lists/ListGap';
import { Device } from '../../../ui/tokens/device';
import type { OnDatesUpdated } from '../cards/AlternativeDatesSection';
import { getHotelCardPriceTexts } from '../cards/getHotelCardPriceTexts';
import { HotelCardView, type HotelCardViewProps } from '../cards/HotelCardView';
import type { HotelCardModel } from '../cards/hotelCard';

/** In points beyond the screen. The cards in view come first when the list has just been filled. */
const DrawnAhead = { first: 0, later: 500 } as const;

/** More aren't kept below the placeholders: the list would draw all of them anew before it shows the first. */
const CARDS_IN_VIEW = 2;

/** How the cards of a list are drawn. */
type CardsLook = Pick<
  HotelCardViewProps,
  'hideFullPrice' | 'isInPromotionSection' | 'showProductLabel' | 'showFavourite' | 'onFavouritePress'
> & {
  roomsCount: number;
  travellersCount: number;
  onCardPress: (productId: number, position: number) => void;
  onDatesUpdated?: OnDatesUpdated;
  /** Begins the test id of every card. */
  testID?: string;
};

export type HotelResultsListProps = CardsLook & {
  cards: readonly HotelCardModel[];
  listEmptyComponent?: ReactElement;
  listHeaderComponent?: ReactElement;
  listFooterComponent?: ReactElement;
  onEndReached?: () => void;
  /** Placeholders lie over the list until other cards are there. */
  isCovered?: boolean;
  ref?: Ref<FlashListRef<HotelCardModel>>;
};

/** Cards of hotels or packages. The list stands inside the `PreferencesContext` of their search. */
export function HotelResultsList({
  cards,
  listEmptyComponent,
  listHeaderComponent,
  listFooterComponent,
  onEndReached,
  isCovered = false,
  ref,
  ...look
}: HotelResultsListProps) {
  const renderItem = useCardRenderer(look);
  const list = useRef<FlashListRef<HotelCardModel>>(null);
  useImperativeHandle(ref, () => list.current as FlashListRef<HotelCardModel>);
  useStartAtTop(list, isCovered);
  const shownCards = useMemo(() => (isCovered ? cards.slice(0, CARDS_IN_VIEW) : cards), [isCovered, cards]);
  const drawnAhead = useDeferredValue(isCovered ? DrawnAhead.first : DrawnAhead.later, DrawnAhead.first);
  return (
    <FlashList
      {...growingList}
      ref={list}
      data={shownCards}
      keyExtractor={getKey}
      getItemType={getItemType}
      renderItem={renderItem}
      CellRendererComponent={ListCell}
      drawDistance={drawnAhead}
      maintainVisibleContentPosition={STAY}
      showsVerticalScrollIndicator={false}
      ItemSeparatorComponent={ListGap}
      ListEmptyComponent={listEmptyComponent}
      ListHeaderComponent={listHeaderComponent}
      ListFooterComponent={listFooterComponent}
      onEndReached={onEndReached}
      contentContainerStyle={{ paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() }}
    />
  );
}

/** Below its placeholders the list goes to its top, where the new cards then are at once. */
function useStartAtTop(list: RefObject<FlashListRef<HotelCardModel> | null>, isCovered: boolean) {
  useEffect(() => {
    if (isCovered) {
      list.current?.scrollToOffset({ offset: 0, animated: false });
    }
  }, [isCovered, list]);
}

/** Changes only with what the cards show, not with every drawing of the screen. */
function useCardRenderer({
  roomsCount,
  travellersCount,
  hideFullPrice,
  isInPromotionSection,
  showProductLabel,
  showFavourite,
  onFavouritePress,
  onCardPress,
  onDatesUpdated,
  testID,
}: CardsLook): ListRenderItem<HotelCardModel> {
  return useCallback(
    ({ item, index }) => (
      <ListedCard
        hotelCard={item}
        position={index}
        roomsCount={roomsCount}
        travellersCount={travellersCount}
        hideFullPrice={hideFullPrice}
        isInPromotionSection={isInPromotionSection}
        showProductLabel={showProductLabel}
        showFavourite={showFavourite}
        onFavouritePress={onFavouritePress}
        onCardPress={onCardPress}
        onDatesUpdated={onDatesUpdated}
        testID={testID}
      />
    ),
    [
      roomsCount,
      travellersCount,
      hideFullPrice,
      isInPromotionSection,
      showProductLabel,
      showFavourite,
      onFavouritePress,
      onCardPress,
      onDatesUpdated,
      testID,
    ],
  );
}

type ListedCardProps = CardsLook & { hotelCard: HotelCardModel; position: number };

const ListedCard = memo(function ListedCard({
  hotelCard,
  position,
  roomsCount,
  travellersCount,
  onCardPress,
  testID = '',
  ...look
}: ListedCardProps) {
  const { accommodation, priceDetails, productId } = hotelCard;
  const priceTexts = useMemo(
    () =>
      getHotelCardPriceTexts({
        price: priceDetails.priceTotal,
        nights: accommodation.accNights,
        rooms: roomsCount,
        travellers: travellersCount,
        isPerPerson: priceDetails.isPerPerson,
      }),
    [accommodation, priceDetails, roomsCount, travellersCount],
  );
  return (
    <HotelCardView
      {...look}
      hotelCard={hotelCard}
      priceTexts={priceTexts}
      testID={`${testID}Card#${position}`}
      onPress={() => onCardPress(productId, position)}
    />
  );
});

/** Another order brings other hotels to the top: staying with the one in view would hide them. */
const STAY = { disabled: true };
const getKey = ({ productId }: HotelCardModel) => String(productId);
const getItemType = ({ soldOut }: HotelCardModel) => (soldOut ? 'soldOut' : 'available');
