import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Icon } from '../../../ui/components/icons/Icon';
import type { IconName } from '../../../ui/components/icons/icons';
import { Text } from '../../../ui/components/Text';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { detailStyles } from './detailStyles';

/** What a tap on the row does, as its last symbol tells. */
export const ActionItemType = { Copy: 'copy', Navigate: 'Navigate', None: 'none' } as const;
export type ActionItemType = (typeof ActionItemType)[keyof typeof ActionItemType];

const actionIcons: Record<ActionItemType, IconName | undefined> = {
  [ActionItemType.Copy]: 'copy',
  [ActionItemType.Navigate]: 'rightArrowFill',
  [ActionItemType.None]: undefined,
};

type ActionItemProps = {
  label: string;
  content?: string;
  iconSource: IconName;
  action: ActionItemType;
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  valueStyle?: StyleProp<TextStyle>;
};

/** A reference, a code or a number of a booking, with what can be done with it. */
export function ActionItem({
  label,
  content,
  iconSource,
  action,
  onPress,
  disabled = false,
  style,
  valueStyle,
}: ActionItemProps) {
  const actionIcon = actionIcons[action];
  const isInactive = !actionIcon || disabled || !onPress;
  const row = (
    <>
      <Icon name={iconSource} size={20} color={Color.gray800} />
      <View style={styles.texts}>
        <Text style={detailStyles.label}>{label}</Text>
        {content ? <Text style={[detailStyles.text, valueStyle]}>{content}</Text> : null}
      </View>
      {actionIcon && <Icon name={actionIcon} color={isInactive ? Color.gray400 : Color.gray800} />}
    </>
  );
  return actionIcon ? (
    <Touchable disabled={isInactive} style={[styles.row, style]} onPress={onPress}>
      {row}
    </Touchable>
  ) : (
    <View style={[styles.row, style]}>{row}</View>
  );
}

type ConfirmationCodeBoxProps = Pick<ActionItemProps, 'label' | 'content' | 'style' | 'onPress' | 'disabled'>;

/** A reference to copy. Its owner copies it. */
export const ConfirmationCodeBox = (properties: ConfirmationCodeBoxProps) => (
  <ActionItem {...properties} iconSource="code" action={ActionItemType.Copy} />
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing3x,
    minHeight: LayoutDimensions.spacing11x,
    paddingHorizontal: LayoutDimensions.spacing4x,
    paddingVertical: LayoutDimensions.spacing3x,
    borderRadius: LayoutDimensions.spacing2x,
    backgroundColor: Color.gray50,
  },
  texts: { flex: 1, alignItems: 'flex-start' },
});
