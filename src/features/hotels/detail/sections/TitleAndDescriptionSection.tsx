/*
 * Shows titled texts on a card in one of two forms. The collapsed form takes the first entry, cuts
 * its description and adds a link that calls onPress; the expanded form lists all entries in full.
 * Both draw through Entry, which differs between them just in the line limit it gets.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../../ui/components/Text';
import { Touchable } from '../../../../ui/components/Touchable';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';

/**
 * Limits the description alone; the title above it is not counted.
 */
const COLLAPSED_LINES = 5;

type TitleAndDescription = { title: string; description: string };

type TitleAndDescriptionSectionProps = {
  titleAndDescription?: readonly TitleAndDescription[];
  /** The beginning of the first entry, and a link to the rest. */
  collapsedVersion?: boolean;
  onPress?: () => void;
  ctaLabel?: string;
};

export function TitleAndDescriptionSection({
  titleAndDescription = [],
  collapsedVersion = false,
  onPress,
  ctaLabel,
}: TitleAndDescriptionSectionProps) {
  // An absent list counts as empty through its default. Returning here also guarantees that index
  // 0 exists for the collapsed form below.
  if (titleAndDescription.length === 0) {
    return null;
  }
  if (collapsedVersion) {
    return (
      <View style={styles.card} testID="CollapsedTitleAndDescriptionSection">
        <Entry {...titleAndDescription[0]} numberOfLines={COLLAPSED_LINES} />
        <Touchable
          hitSlop={HIT_SLOP}
          style={styles.cta}
          testID="CtaTitleAndDescriptionSection"
          onPress={onPress}
        >
          <Text style={styles.link}>{ctaLabel}</Text>
        </Touchable>
      </View>
    );
  }
  // The title is the React key of an entry, so titles have to differ within one list.
  return (
    <View style={[styles.card, styles.entries]} testID="ExpandedTitleAndDescriptionSection">
      {titleAndDescription.map((entry) => (
        <Entry key={entry.title} {...entry} />
      ))}
    </View>
  );
}

/**
 * Without numberOfLines the description runs to its full length, which is how the expanded form
 * calls it. The title becomes part of the test id: "Pool" gives "PoolTitleAndDescriptionSection".
 */
function Entry({ title, description, numberOfLines }: TitleAndDescription & { numberOfLines?: number }) {
  return (
    <View style={styles.entry} testID={`${title}TitleAndDescriptionSection`}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Text numberOfLines={numberOfLines} style={styles.description}>
        {description}
      </Text>
    </View>
  );
}

/**
 * Extends the area that reacts to a touch around the link without taking up room in the layout. It
 * may stand below the component because it is read at render, after the module has loaded.
 */
const HIT_SLOP = LayoutDimensions.spacing3x;
const { left } = FontAlignment;

const styles = StyleSheet.create({
  card: {
    width: '100%',
    padding: LayoutDimensions.spacing4x,
    borderRadius: LayoutDimensions.spacing2x,
    backgroundColor: Color.gray0,
  },
  entries: { gap: LayoutDimensions.spacing4x },
  entry: { gap: LayoutDimensions.spacing2x },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, left, Color.gray800),
  description: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, left, Color.gray400),
  cta: { alignSelf: 'flex-start', marginTop: LayoutDimensions.spacing6x },
  link: generateFontStyleWith(FontFamily.ubuntuBold, FontType.body2, left, Color.primary400),
});
