import { StyleSheet, View } from 'react-native';
import { Color } from '../../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { Picture } from '../images/Picture';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import { CommonArrow } from './CommonArrow';
import type { CommonArrowItem } from './commonArrowItem';
import { ListDivider } from './ListDivider';
import { listCardStyles } from './listCardStyles';

type CommonArrowItemListFieldProps = {
  item: CommonArrowItem;
  isLastItem: boolean;
  testID?: string;
};

export function CommonArrowItemListField({ item, isLastItem, testID }: CommonArrowItemListFieldProps) {
  const { title, subTitle, image, applyTintColor } = item;
  const hasImage = image !== undefined;
  return (
    <>
      <Touchable style={listCardStyles.row} testID={testID} onPress={() => item.action()}>
        {hasImage && (
          <Picture
            source={image}
            size={ICON_SIZE}
            color={applyTintColor ? Color.gray800 : undefined}
            style={styles.icon}
          />
        )}
        <View style={styles.texts}>
          <Text style={listCardStyles.title}>{title}</Text>
          {subTitle ? <Text style={styles.subTitle}>{subTitle}</Text> : null}
        </View>
        <CommonArrow />
      </Touchable>
      {!isLastItem && (
        <ListDivider style={[listCardStyles.insetDivider, hasImage && styles.dividerBesideIcon]} />
      )}
    </>
  );
}

const ICON_SIZE = 24;

const styles = StyleSheet.create({
  icon: {
    marginRight: LayoutDimensions.spacing4x,
    borderRadius: 2,
  },
  texts: {
    flex: 1,
  },
  subTitle: generateFontStyleWith(
    FontFamily.openSansRegular,
    FontType.title4,
    FontAlignment.left,
    Color.gray400,
  ),
  // Begins where the title does.
  dividerBesideIcon: {
    marginLeft: 2 * LayoutDimensions.spacing4x + ICON_SIZE,
  },
});
