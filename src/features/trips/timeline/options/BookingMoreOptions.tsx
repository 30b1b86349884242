import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { CommonArrowItemSection } from '../../../../ui/components/lists/CommonArrowItemSection';
import type { CommonArrowItem } from '../../../../ui/components/lists/commonArrowItem';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';

type Props = { title: string; titleStyle?: StyleProp<TextStyle>; items: readonly CommonArrowItem[] };

/** The title begins where the titles of the sections above do, which a list's own title doesn't. */
export function BookingMoreOptions({ title, titleStyle, items }: Props) {
  return (
    <>
      <Text role="heading" style={[styles.title, titleStyle]}>
        {title}
      </Text>
      <CommonArrowItemSection items={items} showShadow={false} testID="BookingMoreOptions" />
    </>
  );
}

const styles = StyleSheet.create({
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title1, FontAlignment.left, Color.gray800),
    marginBottom: LayoutDimensions.spacing5x,
  },
});
