import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Color } from '../../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { Text } from '../Text';

export type CustomizableBody = {
  title?: string;
  /** An element is drawn as it is. */
  description?: string | ReactElement;
  descriptionStyle?: StyleProp<TextStyle>;
  shouldUseBiggerTitle?: boolean;
};

export function CustomizableDynamicModalBody({
  title,
  description,
  descriptionStyle,
  shouldUseBiggerTitle = false,
}: CustomizableBody) {
  return (
    <>
      <Text
        role="heading"
        style={[styles.title, shouldUseBiggerTitle ? styles.biggerTitle : styles.normalTitle]}
        testID="CustomizableDynamicModalBodyTitle"
      >
        {title}
      </Text>
      {typeof description === 'string' ? (
        <Text style={[styles.description, descriptionStyle]} testID="CustomizableDynamicModalBodyDescription">
          {description}
        </Text>
      ) : (
        description
      )}
    </>
  );
}

const titleOf = (type: FontType) =>
  generateFontStyleWith(FontFamily.ubuntuBold, type, FontAlignment.center, Color.gray800);

const styles = StyleSheet.create({
  title: {
    marginTop: LayoutDimensions.spacing4x,
    marginBottom: LayoutDimensions.spacing2x,
  },
  normalTitle: titleOf(FontType.title2),
  biggerTitle: titleOf(FontType.title1),
  description: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.center, Color.gray400),
    marginBottom: LayoutDimensions.spacing6x,
  },
});
