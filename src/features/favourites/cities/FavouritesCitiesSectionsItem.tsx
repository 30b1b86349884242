/*
 * Draws one tile: picture, name and a line with the number of hotels. It holds no state and looks
 * nothing up. Sizes and the press handler come from its container, so the tile has no part in
 * measuring, tracking or navigation.
 */
import { StyleSheet } from 'react-native';
import { getLocalizedValueFor, getLocalizedWithPlaceHoldersValueFor } from '../../../localization/localize';
import { CVFastImage } from '../../../ui/components/images/CVFastImage';
import { Text } from '../../../ui/components/Text';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import type { FavouriteCitySection } from '../favouriteRecords';

type FavouritesCitiesSectionsItemProps = {
  section: FavouriteCitySection;
  /**
   * Sets the picture's height alone; its width follows from the tile, which the list's two columns
   * determine.
   */
  imageHeight: number;
  marginHorizontal: number;
  onSectionPress: () => void;
};

/** A city with the number of hotels that are kept there. */
export function FavouritesCitiesSectionsItem({
  section: { image, name, count },
  imageHeight,
  marginHorizontal,
  onSectionPress,
}: FavouritesCitiesSectionsItemProps) {
  // The count picks the text: 3 gives the plural with '3' filled in, 1 gives the singular text,
  // which takes no number. A long name is cut to one line, so tiles in a row stay equally high.
  return (
    <Touchable style={[styles.tile, { marginHorizontal }]} onPress={onSectionPress}>
      <CVFastImage
        source={image}
        placeholder="city"
        contentFit="cover"
        style={[styles.picture, { height: imageHeight }]}
      />
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <Text style={styles.count}>
        {count > 1
          ? getLocalizedWithPlaceHoldersValueFor('mobile_app.favourites.sections.property_plural', [
              String(count),
            ])
          : getLocalizedValueFor('mobile_app.favourites.sections.property_single')}
      </Text>
    </Touchable>
  );
}

const { left } = FontAlignment;

/**
 * The horizontal margin is missing here because it comes in as a prop.
 */
const styles = StyleSheet.create({
  tile: { marginVertical: LayoutDimensions.spacing4x },
  picture: {
    marginBottom: LayoutDimensions.spacing2x,
    borderRadius: LayoutDimensions.spacing2x,
    backgroundColor: Color.gray50,
  },
  name: generateFontStyleWith(FontFamily.ubuntuBold, FontType.body2, left, Color.gray800),
  count: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.title4, left, Color.gray400),
});
