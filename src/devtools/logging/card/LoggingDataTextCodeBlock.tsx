import { Pressable, StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Icon } from '../../../ui/components/icons/Icon';
import { Text } from '../../../ui/components/Text';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

type LoggingDataTextCodeBlockProps = {
  data: string;
  numberOfLines: number;
  onContainerPress: () => void;
  onExpandPress: () => void;
};

/** The first lines of a text. A tap copies it; the link below opens it whole. */
export function LoggingDataTextCodeBlock({
  data,
  numberOfLines,
  onContainerPress,
  onExpandPress,
}: LoggingDataTextCodeBlockProps) {
  return (
    <View style={styles.box}>
      <Pressable
        role="button"
        aria-label={getLocalizedValueFor('beta_features_screen.copy_webview_url.cta')}
        style={styles.textArea}
        onPress={onContainerPress}
      >
        <Text numberOfLines={numberOfLines} style={styles.text}>
          {data}
        </Text>
      </Pressable>
      <Touchable role="link" style={styles.link} onPress={onExpandPress}>
        <Text style={styles.linkText}>{getLocalizedValueFor('dev_test_screen.logging_data.show_more')}</Text>
        <Icon name="log/expand" size={14} color={Color.info400} />
      </Touchable>
    </View>
  );
}

const { ubuntuRegular } = FontFamily;

const styles = StyleSheet.create({
  box: {
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Color.gray100,
    borderRadius: 8,
    backgroundColor: Color.gray50,
  },
  textArea: {
    paddingTop: LayoutDimensions.spacing2x,
    paddingHorizontal: LayoutDimensions.spacing2x,
  },
  text: generateFontStyleWith(ubuntuRegular, FontType.body2, FontAlignment.left, Color.gray800),
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    gap: LayoutDimensions.spacing,
    minHeight: LayoutDimensions.spacing11x,
    paddingHorizontal: LayoutDimensions.spacing3x,
  },
  linkText: generateFontStyleWith(ubuntuRegular, FontType.body2, FontAlignment.left, Color.info400),
});
