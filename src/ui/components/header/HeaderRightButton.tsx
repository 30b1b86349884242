import { StyleSheet, View } from 'react-native';
import { Color } from '../../tokens/color';
import { Device } from '../../tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

type HeaderRightButtonProps = {
  text: string;
  onPress: () => void;
  enabled?: boolean;
  useHorizontalMargin?: boolean;
};

export function HeaderRightButton({
  text,
  onPress,
  enabled = true,
  useHorizontalMargin = true,
}: HeaderRightButtonProps) {
  const paddingRight = useHorizontalMargin ? Device.getHorizontalMarginValueBasedOnScreenSize() : 0;
  return (
    <View style={[styles.row, { paddingRight }]}>
      <Touchable testID="HeaderRightButtonCTA" disabled={!enabled} style={styles.touchable} onPress={onPress}>
        <Text style={[styles.text, !enabled && styles.disabled]}>{text}</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
  touchable: {
    justifyContent: 'center',
    minWidth: LayoutDimensions.spacing11x,
    minHeight: LayoutDimensions.spacing11x,
  },
  text: generateFontStyleWith(
    FontFamily.ubuntuRegular,
    FontType.body1,
    FontAlignment.right,
    Color.primary400,
  ),
  disabled: {
    color: Color.gray200,
  },
});
