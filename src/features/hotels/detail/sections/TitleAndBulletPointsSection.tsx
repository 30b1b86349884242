/*
 * Draws a card with an icon and a title on top and a list of dotted lines below. The section maps
 * each string to a BulletPoint, which is exported and can also be used without the card. Neither
 * holds any state, so what is shown follows from the props alone.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../../ui/components/icons/Icon';
import type { IconName } from '../../../../ui/components/icons/icons';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';

type TitleAndBulletPointsSectionProps = { title: string; icon: IconName; bullets: readonly string[] };

/**
 * The title is kept to one line and may shrink, so a long one is cut instead of pushing past the
 * edge of the card. An empty list of bullets leaves the header standing alone.
 */
export function TitleAndBulletPointsSection({ title, icon, bullets }: TitleAndBulletPointsSectionProps) {
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <Icon name={icon} size={24} color={Color.gray800} testID="TitleAndBulletPointsSectionImage" />
        <Text role="heading" numberOfLines={1} style={styles.title} testID="TitleAndBulletPointsSectionTitle">
          {title}
        </Text>
      </View>
      {bullets.map((label, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a hotel may name a thing twice, and the list never changes
        <BulletPoint key={index} label={label} />
      ))}
    </View>
  );
}

export function BulletPoint({ label }: { label: string }) {
  return (
    <View style={styles.row}>
      <View style={styles.bulletBox}>
        <View style={styles.bullet} testID="BulletPointBullet" />
      </View>
      <Text style={styles.label} testID="BulletPointLabel">
        {label}
      </Text>
    </View>
  );
}

const { left } = FontAlignment;

/**
 * The bulletBox is as wide as the icon, 24, which centres the dots beneath it. Its own height of
 * 20 keeps the dot beside the first line when a label wraps, and a radius of 1.5 on a square of 3
 * makes the dot round.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    marginBottom: LayoutDimensions.spacing4x,
    padding: LayoutDimensions.spacing4x,
    borderRadius: LayoutDimensions.spacing2x,
    backgroundColor: Color.gray0,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing2x },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, left, Color.gray800),
    flexShrink: 1,
  },
  row: { flexDirection: 'row', marginTop: LayoutDimensions.spacing },
  bulletBox: { alignItems: 'center', justifyContent: 'center', width: 24, height: 20 },
  bullet: { width: 3, height: 3, borderRadius: 1.5, backgroundColor: Color.gray800 },
  label: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, left, Color.gray400),
    flex: 1,
  },
});
