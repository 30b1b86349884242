import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Color } from '../../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { Picture, type PictureProps, type PictureSource } from '../images/Picture';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

type IconAndLabelButtonProps = {
  icon: PictureSource;
  label: string;
  touchableDisabled: boolean;
  onPress: () => void;
  /** A small mark that a choice is active. */
  showDot?: boolean;
  style?: StyleProp<ViewStyle>;
  iconStyle?: Partial<Pick<PictureProps, 'size' | 'color'>>;
  dotStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
};

export function IconAndLabelButton({
  icon,
  label,
  touchableDisabled,
  onPress,
  showDot = false,
  style,
  iconStyle,
  dotStyle,
  textStyle,
  testID,
}: IconAndLabelButtonProps) {
  return (
    <Touchable
      disabled={touchableDisabled}
      hitSlop={HIT_SLOP}
      style={[styles.row, style]}
      testID={testID}
      onPress={onPress}
    >
      <View>
        <Picture
          source={icon}
          size={20}
          color={Color.gray400}
          {...iconStyle}
          {...(touchableDisabled && { color: Color.gray200 })}
        />
        {showDot && <View style={[styles.dot, dotStyle, touchableDisabled && styles.disabledDot]} />}
      </View>
      <Text style={[styles.label, textStyle, touchableDisabled && styles.disabledLabel]}>{label}</Text>
    </Touchable>
  );
}

const HIT_SLOP = { top: 12, bottom: 12 };

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: Color.primary400,
  },
  disabledDot: {
    opacity: 0.4,
  },
  label: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, FontAlignment.left, Color.gray400),
    marginLeft: LayoutDimensions.spacing3x,
  },
  disabledLabel: {
    color: Color.gray200,
  },
});
