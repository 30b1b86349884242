import { FlashList, type ListRenderItem } from '@shopify/flash-list';
import { use, useCallback, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ListCell } from '../../../platform/ListCell';
import { Device } from '../../../ui/tokens/device';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import type { OnDatesUpdated } from '../../hotels/cards/AlternativeDatesSection';
import { getHotelCardPriceTexts } from '../../hotels/cards/getHotelCardPriceTexts';
import { HotelCardView } from '../../hotels/cards/HotelCardView';
import type { HotelCardModel } from '../../hotels/cards/hotelCard';
import { PreferencesContext } from '../../hotels/results/PreferencesContext';
import { travellerHelper } from '../../search/model/travellerHelper';

type CardActions = {
  onCardPress: (productId: number, position: number) => void;
  onFavouritePress: (productId: number) => void;
  /** The traveller takes other dates, on which a hotel isn't sold out. */
  onDatesUpdated: OnDatesUpdated;
};

type FavouritesHotelsListProps = CardActions & { hotelCards: readonly HotelCardModel[] };

/** The priced hotels of a city, inside the `PreferencesContext` of its search. */
export function FavouritesHotelsList({
  hotelCards,
  onCardPress,
  onFavouritePress,
  onDatesUpdated,
}: FavouritesHotelsListProps) {
  const { bottom } = useSafeAreaInsets();
  const renderItem = useCallback<ListRenderItem<HotelCardModel>>(
    ({ item, index }) => (
      <FavouritesHotelsListItem
        hotelCard={item}
        position={index}
        onCardPress={onCardPress}
        onFavouritePress={onFavouritePress}
        onDatesUpdated={onDatesUpdated}
      />
    ),
    [onCardPress, onFavouritePress, onDatesUpdated],
  );
  return (
    <FlashList
      data={hotelCards}
      keyExtractor={getKey}
      getItemType={getItemType}
      renderItem={renderItem}
      CellRendererComponent={ListCell}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{
        paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize(),
        paddingTop: LayoutDimensions.spacing5x,
        paddingBottom: LayoutDimensions.spacing5x + bottom,
      }}
    />
  );
}

const getKey = ({ accommodation }: HotelCardModel) => String(accommodation.hotelId);
const getItemType = ({ soldOut }: HotelCardModel) => (soldOut ? 'soldOut' : 'available');

type ItemProps = CardActions & { hotelCard: HotelCardModel; position: number };

function FavouritesHotelsListItem({ hotelCard, position, onCardPress, ...actions }: ItemProps) {
  const rooms = use(PreferencesContext)?.searchPreferences?.rooms;
  const { accommodation, priceDetails, productId } = hotelCard;
  const priceTexts = useMemo(
    () =>
      getHotelCardPriceTexts({
        price: priceDetails.priceTotal,
        // Of the priced stay: with flexible dates the search names none.
        nights: accommodation.accNights,
        rooms: rooms?.length ?? 0,
        travellers: travellerHelper.getTotalNumber(rooms ?? []),
        isPerPerson: false,
      }),
    [accommodation, priceDetails, rooms],
  );
  return (
    <View style={styles.item}>
      <HotelCardView
        {...actions}
        showFavourite
        hotelCard={hotelCard}
        priceTexts={priceTexts}
        testID={`FavouriteCard${accommodation.hotelId}`}
        onPress={() => onCardPress(productId, position)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ item: { marginBottom: LayoutDimensions.spacing4x } });
