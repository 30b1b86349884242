import { StyleSheet } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { Color } from '../../tokens/color';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/icons';
import { Touchable } from '../Touchable';
import { backImageMargins, getBackElementMargin } from './getBackElementMargin';

export type HeaderBackElementProps = {
  disabled?: boolean;
  useHorizontalMargin?: boolean;
  /** Makes the element pressable by itself; without it the header around it reacts. */
  closeCallBack?: () => void;
};

type HeaderBackIconProps = HeaderBackElementProps & {
  icon: IconName;
  labelKey: TranslationKey;
  testID: string;
};

export function HeaderBackIcon({
  disabled = false,
  useHorizontalMargin = true,
  closeCallBack,
  icon,
  labelKey,
  testID,
}: HeaderBackIconProps) {
  const picture = (
    <Icon
      name={icon}
      color={disabled ? Color.gray200 : Color.gray800}
      style={[
        !closeCallBack && backImageMargins,
        { marginLeft: useHorizontalMargin ? getBackElementMargin(!!closeCallBack) : 0 },
      ]}
      testID={testID}
    />
  );
  if (!closeCallBack) {
    return picture;
  }
  return (
    <Touchable
      aria-label={getLocalizedValueFor(labelKey)}
      disabled={disabled}
      style={styles.touchable}
      testID={testID}
      onPress={closeCallBack}
    >
      {picture}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  touchable: {
    justifyContent: 'center',
    minWidth: LayoutDimensions.spacing11x,
    minHeight: LayoutDimensions.spacing11x,
  },
});
