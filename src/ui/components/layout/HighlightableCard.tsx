import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Color } from '../../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { Picture, type PictureSource } from '../images/Picture';
import { Text } from '../Text';

type HighlightableCardProps = {
  highlighted: boolean;
  icon?: PictureSource;
  /** Stands in capitals above a highlighted card. */
  text?: string;
  onPress: () => void;
  /** The card in words; without it all of its texts are read. */
  'aria-label'?: string;
  /** For a card with controls in it, of which one does the same: keyboards and screen readers find only those. */
  hasControls?: boolean;
  testID?: string;
  children: ReactNode;
};

/** Something to press; highlighted it gets a tinted frame that says why. */
export function HighlightableCard({
  highlighted,
  icon,
  text = '',
  onPress,
  'aria-label': label,
  hasControls = false,
  testID = '',
  children,
}: HighlightableCardProps) {
  return (
    <View
      style={highlighted && styles.highlighted}
      testID={highlighted ? `${testID}HighlightableCardContainer` : undefined}
    >
      {highlighted && (
        <View style={styles.header}>
          {icon !== undefined && (
            <Picture source={icon} size={16} color={Color.primary400} style={styles.icon} />
          )}
          <Text style={styles.text}>{text.toUpperCase()}</Text>
        </View>
      )}
      <Pressable
        {...(hasControls
          ? { accessible: false, tabIndex: -1 }
          : { accessibilityRole: 'button', 'aria-label': label })}
        style={({ pressed }) => pressed && styles.pressed}
        testID={`${testID}PressableTestID`}
        onPress={onPress}
      >
        {children}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  highlighted: {
    padding: LayoutDimensions.spacing,
    // The frame stands out: the card in it is as wide as those around it.
    marginHorizontal: -LayoutDimensions.spacing,
    borderRadius: 10,
    backgroundColor: Color.primary50,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: LayoutDimensions.spacingHalf,
    marginBottom: LayoutDimensions.spacing1Half,
    marginHorizontal: LayoutDimensions.spacing,
  },
  icon: {
    marginHorizontal: LayoutDimensions.spacing,
  },
  text: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.caption, FontAlignment.left, Color.primary400),
    flexShrink: 1,
  },
  pressed: {
    opacity: 0.5,
  },
});
