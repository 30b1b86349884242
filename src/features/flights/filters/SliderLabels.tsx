import { StyleSheet, View } from 'react-native';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

type Props = { lower: string; upper: string; lowerTestID?: string; upperTestID?: string };

/** The chosen range in words, above its slider. */
export function SliderLabels({ lower, upper, lowerTestID, upperTestID }: Props) {
  return (
    <View style={styles.row}>
      <Text style={styles.label} testID={lowerTestID}>
        {lower}
      </Text>
      <Text style={styles.label} testID={upperTestID}>
        {upper}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginBottom: LayoutDimensions.spacing2x,
  },
  label: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, FontAlignment.left, Color.gray800),
});
