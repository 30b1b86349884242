import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';

type Props = { displayTitle: string; query: string; disabled?: boolean; style?: StyleProp<TextStyle> };

/** A title with the typed text in bold where it first occurs. */
export function OriginDestinationHighlightTitle({ displayTitle, query, disabled = false, style }: Props) {
  const [start, end] = getQueryHighlightIndices(displayTitle, query);
  const tint = disabled && styles.disabled;
  return (
    <Text numberOfLines={2} style={[styles.title, tint, style]} testID="ResultCardTextTestID">
      {displayTitle.slice(0, start)}
      {end > start && (
        <Text style={[styles.highlighted, tint]} testID="OriginDestinationHighlightTitleHighlightedText">
          {displayTitle.slice(start, end)}
        </Text>
      )}
      {displayTitle.slice(end)}
    </Text>
  );
}

function getQueryHighlightIndices(title: string, query: string): [start: number, end: number] {
  const start = title.toLowerCase().indexOf(query.toLowerCase());
  return start < 0 ? [0, 0] : [start, start + query.length];
}

const { left } = FontAlignment;

const styles = StyleSheet.create({
  title: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, left, Color.gray800),
  highlighted: generateFontStyleWith(FontFamily.ubuntuBold, FontType.body1, left, Color.gray800),
  disabled: { color: Color.gray200 },
});
