import { StyleSheet } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import type { SearchMaskError, SearchMaskErrorType } from '../model/searchMaskError';

type Props = {
  searchMaskError?: SearchMaskError | null;
  searchMaskErrorTypeToBeDisplayed?: SearchMaskErrorType;
};

/** What a field lacks, told under it. */
export function ValidationMessage({ searchMaskError, searchMaskErrorTypeToBeDisplayed }: Props) {
  if (!searchMaskError || searchMaskError.type !== searchMaskErrorTypeToBeDisplayed) {
    return null;
  }
  return (
    <Text role="alert" aria-live="assertive" style={styles.message} testID="validation-message">
      {getLocalizedValueFor(searchMaskError.bodyKey)}
    </Text>
  );
}

/** The border of a card that shows errors of one type. */
export function getValidationStyles(
  searchMaskError?: SearchMaskError | null,
  supportedType?: SearchMaskErrorType,
): { borderColor: string } {
  const isShown = Boolean(searchMaskError && searchMaskError.type === supportedType);
  return { borderColor: isShown ? Color.danger400 : Color.transparent };
}

const styles = StyleSheet.create({
  message: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body3, FontAlignment.left, Color.danger500),
    marginTop: LayoutDimensions.spacing,
    marginHorizontal: LayoutDimensions.spacing3x,
  },
});
