import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Color } from '../../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { Spinner } from '../Spinner';
import { Text } from '../Text';

type LoadableSectionTitleProps = {
  children: string;
  isRefreshing?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A title with a small spinner while what stands below it is being refreshed. */
export function LoadableSectionTitle({
  children,
  isRefreshing = false,
  style,
  textStyle,
}: LoadableSectionTitleProps) {
  return (
    <View style={[styles.row, style]}>
      <Text role="heading" style={[styles.title, textStyle]}>
        {children}
      </Text>
      {isRefreshing && <Spinner size={15} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title1, FontAlignment.left, Color.gray800),
    flexShrink: 1,
  },
});
