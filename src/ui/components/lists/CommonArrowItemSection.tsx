import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Color } from '../../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { ShadowType } from '../../tokens/shadows';
import { ShadowView } from '../ShadowView';
import { Text } from '../Text';
import { CommonArrowItemListField } from './CommonArrowItemListField';
import type { CommonArrowItem } from './commonArrowItem';

type CommonArrowItemSectionProps = {
  items: readonly CommonArrowItem[];
  title?: string | null;
  titleStyle?: StyleProp<TextStyle>;
  borderless?: boolean;
  showShadow?: boolean;
  testID?: string;
};

/** A card of rows that open further screens. */
export function CommonArrowItemSection({
  items,
  title = null,
  titleStyle,
  borderless = false,
  showShadow = true,
  testID = '',
}: CommonArrowItemSectionProps) {
  return (
    <>
      {title !== null && (
        <Text role="heading" style={[styles.title, titleStyle]}>
          {` ${title} `}
        </Text>
      )}
      <ShadowView
        type={showShadow ? ShadowType.shadow6 : ShadowType.none}
        borderRadius={CARD_RADIUS}
        borderless={borderless}
        viewStyle={styles.card}
      >
        <View style={styles.rows}>
          {items.map((item, index) => (
            <CommonArrowItemListField
              key={item.title}
              item={item}
              isLastItem={index === items.length - 1}
              testID={`${testID}CommonArrowItemListField#${index}`}
            />
          ))}
        </View>
      </ShadowView>
    </>
  );
}

const CARD_RADIUS = 8;

const styles = StyleSheet.create({
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title2, FontAlignment.left, Color.gray800),
    marginBottom: LayoutDimensions.spacing5x,
  },
  card: {
    borderRadius: CARD_RADIUS,
    backgroundColor: Color.gray0,
  },
  rows: {
    paddingVertical: LayoutDimensions.spacing,
  },
});
