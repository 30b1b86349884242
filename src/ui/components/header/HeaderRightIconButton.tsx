import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Color } from '../../tokens/color';
import { Device } from '../../tokens/device';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/icons';
import { Touchable } from '../Touchable';

type HeaderRightIconButtonProps = {
  source: IconName;
  /** What the button does, for travellers who don't see the icon. */
  label: string | undefined;
  onPress: () => void;
  disabled?: boolean;
  iconStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

export function HeaderRightIconButton({
  source,
  label,
  onPress,
  disabled = false,
  iconStyle,
  testID = '',
}: HeaderRightIconButtonProps) {
  return (
    <Touchable
      aria-label={label}
      disabled={disabled}
      style={[styles.touchable, { paddingRight: Device.getHorizontalMarginValueBasedOnScreenSize() }]}
      testID={`${testID}HeaderRightIcon`}
      onPress={onPress}
    >
      <Icon name={source} color={disabled ? Color.gray200 : Color.gray800} style={iconStyle} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  touchable: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    minHeight: LayoutDimensions.spacing11x,
    paddingLeft: LayoutDimensions.spacing5x,
  },
});
