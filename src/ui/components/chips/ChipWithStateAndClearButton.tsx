import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Color } from '../../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { Icon } from '../icons/Icon';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

export type ChipWithStateAndClearButtonProps = {
  title: string;
  /** Differs from its default. */
  edited: boolean;
  /** The one that is open now. */
  selected: boolean;
  /** Makes the chip one of several choices, this one chosen or not. */
  checked?: boolean;
  onPress: () => void;
  hideClearIcon?: boolean;
  onClearPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export function ChipWithStateAndClearButton({
  title,
  edited,
  selected,
  checked,
  onPress,
  hideClearIcon = false,
  onClearPress,
  style,
  testID = '',
}: ChipWithStateAndClearButtonProps) {
  const hasClearButton = edited && !hideClearIcon;
  return (
    <View style={[styles.pill, edited && styles.edited, selected && styles.selected, style]}>
      <Touchable
        {...(checked === undefined
          ? { 'aria-expanded': selected }
          : { accessibilityRole: 'radio', 'aria-checked': checked })}
        hitSlop={HIT_SLOP}
        style={styles.titleArea}
        testID={`${testID}ChipWithStateAndClearPressable`}
        onPress={onPress}
      >
        <Text
          style={[
            styles.title,
            (edited || selected) && styles.activeTitle,
            hasClearButton && styles.titleBeforeButton,
          ]}
        >
          {title}
        </Text>
      </Touchable>
      {hasClearButton && (
        <Touchable
          aria-label={`${getLocalizedValueFor('mobile_app.search.remove')}: ${title}`}
          hitSlop={CLEAR_HIT_SLOP}
          style={styles.clear}
          onPress={onClearPress}
        >
          <Icon name="atomsIconsAIconsClose12Black" size={12} color={Color.primary400} />
        </Touchable>
      )}
    </View>
  );
}

const HIT_SLOP = { top: 4, bottom: 4 };
const CLEAR_HIT_SLOP = { ...HIT_SLOP, left: 4, right: 8 };

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: LayoutDimensions.spacing,
    borderRadius: 50,
    borderWidth: 1,
    borderColor: Color.gray100,
    backgroundColor: Color.transparent,
  },
  edited: {
    borderColor: Color.primary50,
    backgroundColor: Color.primary50,
  },
  selected: {
    borderColor: Color.primary400,
  },
  titleArea: {
    flexShrink: 1,
  },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, FontAlignment.center, Color.gray400),
    marginHorizontal: LayoutDimensions.spacing3x,
    marginVertical: LayoutDimensions.spacing2x,
  },
  titleBeforeButton: {
    marginRight: 0,
  },
  activeTitle: {
    color: Color.primary400,
  },
  clear: {
    justifyContent: 'center',
    alignSelf: 'stretch',
    paddingLeft: LayoutDimensions.spacing2x,
    paddingRight: LayoutDimensions.spacing3x,
  },
});
