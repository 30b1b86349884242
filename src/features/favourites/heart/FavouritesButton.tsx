import { StyleSheet } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Icon } from '../../../ui/components/icons/Icon';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

const SIZE = 32;

type FavouritesButtonProps = { hotelName: string; isFavourite: boolean; onFavouritePress: () => void };

/** Full while the hotel is kept. */
export function FavouritesButton({ hotelName, isFavourite, onFavouritePress }: FavouritesButtonProps) {
  return (
    <Touchable
      aria-label={`${getLocalizedValueFor('mobile_app.general.tab.favourites')}, ${hotelName}`}
      aria-pressed={isFavourite}
      accessibilityState={{ selected: isFavourite }}
      activeOpacity={0.5}
      hitSlop={(LayoutDimensions.spacing11x - SIZE) / 2}
      style={styles.circle}
      testID="FavouritesButton"
      onPress={onFavouritePress}
    >
      <Icon name={isFavourite ? 'favouriteActive' : 'favouriteInactive'} size={20} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    backgroundColor: Color.gray0,
  },
});
