import type { Ref } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { Color } from '../../tokens/color';
import {
  FontAlignment,
  FontFamily,
  FontType,
  generateFontStyleWith,
  getLineHeight,
} from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/icons';
import { Picture, type PictureSource } from '../images/Picture';
import { Text } from '../Text';
import { Touchable, type TouchableHandle } from '../Touchable';

type FieldSelectorButtonProps = {
  /** Only null means that nothing is chosen yet. */
  value: string | null | undefined;
  placeholder: string;
  onPress: () => void;
  icon?: PictureSource | null;
  placeholderIcon?: IconName;
  hasError?: boolean;
  /** Told with the field. It stands below it. */
  errorMessage?: string | null;
  /** While its picker is open. */
  focused?: boolean;
  ref?: Ref<TouchableHandle>;
  testID?: string;
};

/** A field of a form that opens a picker. */
export function FieldSelectorButton({
  value,
  placeholder,
  onPress,
  icon = null,
  placeholderIcon,
  hasError = false,
  errorMessage,
  focused = false,
  ref,
  testID = '',
}: FieldSelectorButtonProps) {
  const hasLabel = value !== null;
  return (
    <Touchable
      ref={ref}
      aria-label={value ? `${placeholder}, ${value}` : placeholder}
      aria-expanded={focused}
      {...(Platform.OS === 'web' && { 'aria-invalid': hasError })}
      accessibilityHint={hasError ? (errorMessage ?? undefined) : undefined}
      style={[
        styles.field,
        hasLabel && styles.fieldWithLabel,
        focused && styles.focused,
        hasError && styles.error,
      ]}
      testID={`${testID}Pressable`}
      onPress={onPress}
    >
      <View style={styles.column}>
        {hasLabel && <Text style={styles.label}>{placeholder}</Text>}
        <View style={styles.valueLine}>
          {icon !== null && (
            <Picture source={icon} placeholder={placeholderIcon} size={20} style={styles.icon} />
          )}
          <Text numberOfLines={1} style={[styles.value, !value && styles.empty]} testID={`${testID}Text`}>
            {value ?? placeholder}
          </Text>
        </View>
      </View>
      <Icon name="aControlsDisclosureExpand16" size={16} style={styles.arrow} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: LayoutDimensions.spacing4x,
    paddingVertical: LayoutDimensions.spacing4x,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: Color.transparent,
    backgroundColor: Color.gray50,
  },
  fieldWithLabel: {
    paddingVertical: LayoutDimensions.spacing2x,
  },
  focused: {
    borderColor: Color.gray800,
  },
  error: {
    borderColor: Color.danger400,
  },
  column: {
    flex: 1,
  },
  label: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.caption, FontAlignment.left, Color.gray400),
  valueLine: {
    flexDirection: 'row',
    alignItems: 'center',
    // An empty value keeps its line.
    minHeight: getLineHeight(FontType.body1),
  },
  icon: {
    marginRight: LayoutDimensions.spacing2x,
    borderRadius: 2,
  },
  value: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.left, Color.gray800),
    flex: 1,
  },
  empty: {
    color: Color.gray400,
  },
  arrow: {
    marginLeft: LayoutDimensions.spacing2x,
  },
});
