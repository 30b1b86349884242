import { StyleSheet, View } from 'react-native';
import { Icon } from '../../components/icons/Icon';
import { type IconName, icons } from '../../components/icons/icons';
import { Text } from '../../components/Text';
import { Color } from '../../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { GallerySection } from '../GallerySection';

const names = Object.keys(icons) as IconName[];

export function IconsSection() {
  return (
    <GallerySection title="Icons">
      <View style={styles.grid}>
        {names.map((name) => (
          <View key={name} style={styles.cell}>
            <Icon name={name} />
            <Icon name={name} size={16} />
            <Text numberOfLines={1} style={styles.name}>
              {name}
            </Text>
          </View>
        ))}
      </View>
    </GallerySection>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: LayoutDimensions.spacing2x },
  cell: { width: 64, alignItems: 'center', gap: LayoutDimensions.spacing },
  name: generateFontStyleWith(
    FontFamily.ubuntuRegular,
    FontType.caption3,
    FontAlignment.center,
    Color.gray400,
  ),
});
