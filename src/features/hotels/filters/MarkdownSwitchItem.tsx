import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { listCardStyles } from '../../../ui/components/lists/listCardStyles';
import { MarkdownText } from '../../../ui/components/markdown/MarkdownText';
import { Switch } from '../../../ui/components/Switch';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

type MarkdownSwitchItemProps = {
  title: string;
  value: boolean;
  onPress: (value: boolean) => void;
  disabled?: boolean;
  counter?: number;
};

/** A card with a single switch. */
export function MarkdownSwitchItem({
  title,
  value,
  onPress,
  disabled = false,
  counter,
}: MarkdownSwitchItemProps) {
  const titleId = useId();
  const dimmed = disabled && styles.dimmed;
  return (
    <View style={[listCardStyles.card, listCardStyles.row, styles.row]}>
      <View nativeID={titleId} style={[styles.title, dimmed]}>
        <MarkdownText>{title}</MarkdownText>
      </View>
      {counter !== undefined && <Text style={[styles.counter, dimmed]}>{counter}</Text>}
      <Switch aria-labelledby={titleId} value={value} disabled={disabled} onValueChange={onPress} />
    </View>
  );
}

const { right } = FontAlignment;

const styles = StyleSheet.create({
  row: { gap: LayoutDimensions.spacing2x },
  title: { flex: 1 },
  counter: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, right, Color.gray400),
  dimmed: { opacity: 0.5 },
});
