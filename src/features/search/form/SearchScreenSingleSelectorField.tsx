import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { Icon } from '../../../ui/components/icons/Icon';
import { Text } from '../../../ui/components/Text';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { FittingText } from './FittingText';

export type SearchScreenSingleSelectorFieldProps = {
  titleKey: TranslationKey;
  placeholderKey?: TranslationKey;
  value?: string;
  onPress: () => void;
  onRemove?: () => void;
  isRemovable?: boolean;
  testID?: string;
};

/** A title over what the traveller has chosen. A tap opens the screen on which to choose. */
export function SearchScreenSingleSelectorField({
  titleKey,
  placeholderKey = 'empty',
  value,
  onPress,
  onRemove,
  isRemovable = false,
  testID = '',
}: SearchScreenSingleSelectorFieldProps) {
  const title = getLocalizedValueFor(titleKey);
  const placeholder = getLocalizedValueFor(placeholderKey);
  return (
    <View style={styles.row}>
      <Touchable
        aria-label={[title, value || placeholder].filter(Boolean).join(', ')}
        style={styles.field}
        testID={`Button${testID}`}
        onPress={onPress}
      >
        <Text numberOfLines={1} style={styles.title} testID={`TextTitle${testID}`}>
          {title}
        </Text>
        {value ? (
          <FittingText style={styles.value} testID={`Text${testID}`}>
            {value}
          </FittingText>
        ) : (
          <Text numberOfLines={1} style={styles.placeholder} testID={`TextPlaceholder${testID}`}>
            {placeholder}
          </Text>
        )}
      </Touchable>
      {isRemovable && (
        <Touchable
          aria-label={`${getLocalizedValueFor('mobile_app.search.remove')}, ${title}`}
          style={styles.remove}
          testID={`${testID}RemoveButton`}
          onPress={onRemove}
        >
          <Icon name="close" size={16} color={Color.gray400} />
        </Touchable>
      )}
    </View>
  );
}

const { ubuntuRegular } = FontFamily;

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row' },
  field: {
    flex: 1,
    justifyContent: 'center',
    gap: LayoutDimensions.spacingHalf,
    minHeight: LayoutDimensions.spacing16x,
    paddingHorizontal: LayoutDimensions.spacing3x,
  },
  title: generateFontStyleWith(ubuntuRegular, FontType.body3, FontAlignment.left, Color.gray400),
  value: generateFontStyleWith(ubuntuRegular, FontType.body1, FontAlignment.left, Color.gray800),
  placeholder: generateFontStyleWith(ubuntuRegular, FontType.body1, FontAlignment.left, Color.gray400),
  remove: {
    alignItems: 'center',
    justifyContent: 'center',
    width: LayoutDimensions.spacing11x,
    marginLeft: -LayoutDimensions.spacing4x,
  },
});
