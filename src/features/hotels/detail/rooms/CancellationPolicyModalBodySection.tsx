/*
 * Draws one period of a cancellation policy: an optional title, a subtitle and bullet points, with
 * a dashed line beside them that can reach towards the next period. The line needs a height in
 * numbers, so the content is laid out first, reports its height through onLayout, and a second
 * render draws the line. BulletPointWithText lays out one row, with a thin rule between the words
 * and the right-hand text.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { VerticalDashedDivider } from '../../../../ui/components/layout/VerticalDashedDivider';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';

type BulletPoint = { text: string; rightText?: string };

type CancellationPolicyModalBodySectionProps = {
  title?: string;
  subtitle: string;
  bulletPoints?: readonly BulletPoint[];
  /** Another section follows. */
  hasVerticalMargin?: boolean;
  /** Leaves room for the line. */
  withHorizontalMargin?: boolean;
  /** Draws the line to the next section. */
  withVerticalDivider?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A period of a rate. Their lines join into one from the free period to the last fee. */
export function CancellationPolicyModalBodySection({
  title,
  subtitle,
  bulletPoints = [],
  hasVerticalMargin = false,
  withHorizontalMargin = false,
  withVerticalDivider = false,
  style,
}: CancellationPolicyModalBodySectionProps) {
  // Zero means not measured yet, and the line waits for a real height. Only the content is
  // measured, not the outer view, so the bottom margin has to be added separately. The line is
  // positioned absolutely and takes no part in the layout, so drawing it can't change the height
  // and set off another round.
  const [height, setHeight] = useState(0);
  return (
    <View style={[hasVerticalMargin && styles.withNext, style]}>
      {withVerticalDivider && height > 0 && (
        <VerticalDashedDivider
          verticalHeight={height + (hasVerticalMargin ? REACH_INTO_GAP : 0)}
          dashesHeight={6}
          dashesTopMargin={2}
          dashColor={Color.gray200}
          withInitialDot
          withFinalDot
          style={styles.line}
        />
      )}
      <View
        style={[styles.content, withHorizontalMargin && styles.indented]}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        {title && <Text style={styles.title}>{title}</Text>}
        <Text style={styles.text}>{subtitle}</Text>
        {bulletPoints.map((point, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two rates may have the same words
          <BulletPointWithText key={index} {...point} style={styles.bulletPoint} />
        ))}
      </View>
    </View>
  );
}

type BulletPointWithTextProps = BulletPoint & {
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  rightTextStyle?: StyleProp<TextStyle>;
  bulletPointStyle?: StyleProp<ViewStyle>;
};

/**
 * The words may shrink and wrap, while the rule fills what is left and keeps a minimum width, so a
 * long meal plan name still leaves a visible gap before the amount. Without rightText the rule
 * goes too, and the row is just a bullet and its words.
 */
export function BulletPointWithText({
  text,
  rightText,
  style,
  textStyle,
  rightTextStyle,
  bulletPointStyle,
}: BulletPointWithTextProps) {
  return (
    <View style={[styles.row, style]}>
      <View style={[styles.bullet, bulletPointStyle]} />
      <Text style={[styles.text, styles.shrinking, textStyle]}>{text}</Text>
      {rightText && (
        <>
          <View style={styles.rule} />
          <Text style={[styles.rightText, rightTextStyle]}>{rightText}</Text>
        </>
      )}
    </View>
  );
}

/**
 * Stands above the styles because StyleSheet.create reads it while the module loads.
 */
const GAP = 40;
/**
 * Has to stay below GAP, or the line would run into the next section. For content 50 high the next
 * section starts at 50 + 40 = 90, and the line gets a height of 50 + 30 = 80. It starts at 6, so
 * it ends at 86, just short of that section.
 */
const REACH_INTO_GAP = 30;
const { left, right } = FontAlignment;

const styles = StyleSheet.create({
  withNext: { marginBottom: GAP },
  line: { position: 'absolute', top: 6, left: 6 },
  content: { gap: LayoutDimensions.spacing },
  indented: { marginLeft: LayoutDimensions.spacing6x },
  title: generateFontStyleWith(FontFamily.ubuntuBold, FontType.title4, left, Color.gray800),
  text: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, left, Color.gray800),
  shrinking: { flexShrink: 1 },
  bulletPoint: { marginTop: LayoutDimensions.spacing, marginLeft: LayoutDimensions.spacing2x },
  row: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing2x },
  bullet: { width: 4, height: 4, borderRadius: 2, backgroundColor: Color.gray400 },
  rule: { flex: 1, minWidth: LayoutDimensions.spacing4x, height: 1, backgroundColor: Color.gray100 },
  rightText: generateFontStyleWith(FontFamily.ubuntuBold, FontType.body2, right, Color.gray800),
});
