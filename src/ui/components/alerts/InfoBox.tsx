import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color } from '../../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { Icon } from '../icons/Icon';
import { Text } from '../Text';

type InfoBoxProps = {
  text: string;
  informative?: boolean;
  /** Wins over `informative`. */
  warning?: boolean;
  borderless?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A bordered row with an information icon and a text. */
export function InfoBox({
  text,
  informative = false,
  warning = false,
  borderless = false,
  style,
}: InfoBoxProps) {
  const { tint, background } = getColors(informative, warning);
  return (
    <View
      style={[
        styles.box,
        { borderColor: tint, backgroundColor: background },
        borderless && styles.borderless,
        style,
      ]}
      testID="InfoBox"
    >
      <Icon name="information" color={tint} testID="InfoBoxIcon" />
      <Text style={[styles.text, { color: tint }]} testID="InfoBoxText">
        {text}
      </Text>
    </View>
  );
}

function getColors(informative: boolean, warning: boolean) {
  if (warning) {
    return { tint: Color.warning800, background: Color.warning50 };
  }
  return informative ? { tint: Color.info800, background: Color.info50 } : { tint: Color.gray800 };
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    padding: LayoutDimensions.spacing4x,
    borderRadius: LayoutDimensions.spacing2x,
    borderWidth: 1,
  },
  borderless: {
    borderWidth: 0,
  },
  text: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, FontAlignment.left, Color.gray800),
    flex: 1,
    marginLeft: LayoutDimensions.spacing2x,
  },
});
