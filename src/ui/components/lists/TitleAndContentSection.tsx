import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Color } from '../../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { ChipWithIconAndLabelType, ChipWithIconsAndLabels } from '../chips/ChipWithIconsAndLabels';
import { Text } from '../Text';

type TitleAndContentSectionProps = {
  title: string;
  /** Shows a chip that clears the section. */
  onClear?: () => void;
  children: ReactNode;
};

export function TitleAndContentSection({ title, onClear, children }: TitleAndContentSectionProps) {
  return (
    <View style={styles.section}>
      <View style={styles.titleRow}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {onClear && (
          <ChipWithIconsAndLabels
            type={ChipWithIconAndLabelType.white}
            iconsAndLabels={[
              {
                icon: 'atomsIconsAIconsClose12Black',
                label: getLocalizedValueFor('dev_test_screen.logging_data.filters.clear'),
              },
            ]}
            onPress={onClear}
          />
        )}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: {
    marginBottom: LayoutDimensions.spacing6x,
  },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    marginBottom: LayoutDimensions.spacing3x,
  },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title2, FontAlignment.left, Color.gray800),
    flex: 1,
  },
});
