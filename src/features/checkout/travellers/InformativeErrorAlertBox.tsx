import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../ui/components/Text';
import { Touchable, type TouchableHandle } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

type InformativeErrorAlertBoxProps = { ctaTitle: string; ctaOnPress: () => void; ref?: Ref<TouchableHandle> };

/** Something is missing, and this button leads to it. */
export function InformativeErrorAlertBox({ ctaTitle, ctaOnPress, ref }: InformativeErrorAlertBoxProps) {
  return (
    <View style={styles.box}>
      <Touchable ref={ref} style={styles.button} onPress={ctaOnPress}>
        <Text style={styles.title}>{ctaTitle}</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    padding: LayoutDimensions.spacing2x,
    borderRadius: 8,
    backgroundColor: Color.danger50,
  },
  button: {
    justifyContent: 'center',
    minHeight: LayoutDimensions.spacing11x,
    borderWidth: 1,
    borderColor: Color.danger500,
    borderRadius: 4,
  },
  title: generateFontStyleWith(
    FontFamily.ubuntuRegular,
    FontType.body2,
    FontAlignment.center,
    Color.danger500,
  ),
});
