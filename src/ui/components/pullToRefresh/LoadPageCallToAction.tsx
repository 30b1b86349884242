import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Color } from '../../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { Picture, type PictureSource } from '../images/Picture';
import { Spinner } from '../Spinner';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

type LoadPageCallToActionProps = {
  title?: string;
  onPress?: () => void;
  rightIcon?: PictureSource;
  isLoading?: boolean;
  isVisible?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** The link at the foot of a list that loads its next page. */
export function LoadPageCallToAction({
  title,
  onPress,
  rightIcon,
  isLoading = false,
  isVisible = true,
  style,
  testID = '',
}: LoadPageCallToActionProps) {
  if (!isVisible) {
    return null;
  }
  if (isLoading) {
    return (
      <View style={[styles.container, style]}>
        <Spinner size={24} testID="LoadPageLoader" />
      </View>
    );
  }
  return (
    <Touchable
      hitSlop={LayoutDimensions.spacing3x}
      style={[styles.container, style]}
      testID={`${testID}ShowMorePressable`}
      onPress={onPress}
    >
      <Text style={styles.title}>{title}</Text>
      {rightIcon !== undefined && (
        <Picture source={rightIcon} size={16} color={Color.primary400} style={styles.icon} />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'center',
    height: 24,
    marginVertical: LayoutDimensions.spacing3x,
  },
  title: generateFontStyleWith(
    FontFamily.ubuntuRegular,
    FontType.body2,
    FontAlignment.center,
    Color.primary400,
  ),
  icon: {
    marginLeft: LayoutDimensions.spacing,
  },
});
