import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color } from '../../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { Icon } from '../icons/Icon';
import { Text } from '../Text';

export type InfoBoxProps = {
  text: string;
  informative?: boolean;
  /** Wins over `informative`. */
  warning?: boolean;
  borderless?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Something worth knowing, in one row. */
export function InfoBox({
  text,
  informative = false,
  warning = false,
  borderless = false,
  style,
}: InfoBoxProps) {
  const tint = warning ? Color.warning600 : informative ? Color.info400 : undefined;
  return (
    <View
      style={[
        styles.box,
        informative && styles.informative,
        warning && styles.warning,
        borderless && styles.borderless,
        style,
      ]}
      testID="InfoBox"
    >
      <Icon name="information" color={tint} testID="InfoBoxIcon" />
      <Text style={[styles.text, tint !== undefined && { color: tint }]} testID="InfoBoxText">
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    padding: LayoutDimensions.spacing4x,
    borderWidth: 1,
    borderColor: Color.gray800,
    borderRadius: LayoutDimensions.spacing2x,
  },
  informative: { borderColor: Color.info400, backgroundColor: Color.info50 },
  warning: { borderColor: Color.warning600, backgroundColor: Color.warning50 },
  borderless: { borderWidth: 0 },
  text: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, FontAlignment.left, Color.gray800),
    flex: 1,
    marginLeft: LayoutDimensions.spacing2x,
  },
});
