import { StyleSheet } from 'react-native';
import { Icon } from '../../../ui/components/icons/Icon';
import type { IconName } from '../../../ui/components/icons/icons';
import { Text } from '../../../ui/components/Text';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

type CallToActionWithLabelAndIconProps = {
  title: string;
  icon: IconName;
  onPress: () => void;
  testID?: string;
};

export function CallToActionWithLabelAndIcon({
  title,
  icon,
  onPress,
  testID = '',
}: CallToActionWithLabelAndIconProps) {
  return (
    <Touchable style={styles.row} testID={testID} onPress={onPress}>
      <Icon name={icon} size={16} color={Color.primary400} />
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: LayoutDimensions.spacing2x,
    minHeight: LayoutDimensions.spacing11x,
    paddingHorizontal: LayoutDimensions.spacing4x,
  },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.left, Color.primary400),
    flexShrink: 1,
  },
});
