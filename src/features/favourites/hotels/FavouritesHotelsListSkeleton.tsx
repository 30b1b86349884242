import { StyleSheet, View } from 'react-native';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { HotelResultsCardSkeleton } from '../../hotels/cards/HotelResultsCardSkeleton';

/** Stands where the cards will be, while their prices are asked for. */
export function FavouritesHotelsListSkeleton() {
  const paddingHorizontal = Device.getHorizontalMarginValueBasedOnScreenSize();
  return (
    <View style={[styles.list, { paddingHorizontal }]} testID="FavouritesHotelsSkeleton">
      <HotelResultsCardSkeleton isLoading />
      <HotelResultsCardSkeleton isLoading />
    </View>
  );
}

const styles = StyleSheet.create({
  list: {
    flex: 1,
    overflow: 'hidden',
    gap: LayoutDimensions.spacing4x,
    paddingTop: LayoutDimensions.spacing5x,
    backgroundColor: Color.gray0,
  },
});
