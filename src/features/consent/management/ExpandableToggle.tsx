/*
 * Shows a labelled switch with an optional chip above it and an optional description below. The
 * two kinds of state are kept apart: whether the switch is on belongs to the parent and comes back
 * as a prop, while whether the description is unfolded lives in the inner component. Texts arrive
 * as translation keys and are localized during rendering.
 */
import { useState } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';
import { Icon } from '../../../ui/components/icons/Icon';
import { Switch } from '../../../ui/components/Switch';
import { Text } from '../../../ui/components/Text';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { SharedStyle } from '../../../ui/tokens/sharedStyle';

/**
 * Only the title and the change callback are required.
 */
type ExpandableToggleProps = {
  title: TranslationKey;
  onToggleChanged: (toggled: boolean) => void;
  /**
   * A change is merely reported through onToggleChanged; the switch stays on its old value unless
   * the parent passes the new one.
   */
  toggled?: boolean;
  /** Whether the description can be read at first. */
  isInitiallyExpanded?: boolean;
  /**
   * Locks and dims the switch alone, so the description of a required category can still be
   * unfolded.
   */
  disabled?: boolean;
  description?: TranslationKey;
  chipText?: TranslationKey;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A switch with its title and, when there is one, a description to unfold. */
export function ExpandableToggle({
  title,
  onToggleChanged,
  toggled = false,
  isInitiallyExpanded = false,
  disabled = false,
  description,
  chipText,
  style,
  testID,
}: ExpandableToggleProps) {
  // Localized once for both the visible title and the switch's accessibility label, which keeps
  // the two the same.
  const titleText = getLocalizedValueFor(title);
  return (
    <View style={[SharedStyle.column, style]}>
      {chipText && (
        <View style={styles.chip}>
          <Text style={styles.chipText}>{getLocalizedValueFor(chipText).toUpperCase()}</Text>
        </View>
      )}
      <View style={[SharedStyle.row, styles.row]}>
        <Text style={styles.title}>{titleText}</Text>
        <Switch
          aria-label={titleText}
          value={toggled}
          disabled={disabled}
          onValueChange={onToggleChanged}
          style={[styles.switch, disabled && styles.disabled]}
          testID={testID}
        />
      </View>
      {description && (
        <Description
          title={titleText}
          text={getLocalizedValueFor(description)}
          isInitiallyExpanded={isInitiallyExpanded}
        />
      )}
    </View>
  );
}

type DescriptionProps = { title: string; text: string; isInitiallyExpanded: boolean };

/**
 * A component of its own, so the unfolded state exists just for rows that have a description.
 */
function Description({ title, text, isInitiallyExpanded }: DescriptionProps) {
  // The prop counts for the first render; changing it later neither unfolds nor folds the text.
  const [isExpanded, setExpanded] = useState(isInitiallyExpanded);
  // Names what a tap will do, not the present state: an unfolded text offers "hide".
  const action = getLocalizedValueFor(
    isExpanded
      ? 'mobile_app.consent.management.hide_description'
      : 'mobile_app.consent.management.show_description',
  );
  // The label adds the title to the action because several rows on a screen share the same visible
  // wording. The text is mounted only while unfolded, and the arrow turns by 180 degrees with it.
  return (
    <>
      <Touchable
        aria-label={`${action}: ${title}`}
        aria-expanded={isExpanded}
        style={styles.disclosure}
        onPress={() => setExpanded(!isExpanded)}
      >
        <Text style={styles.disclosureText}>{action}</Text>
        <Icon
          name="collapsible_arrow"
          size={16}
          color={Color.primary400}
          style={isExpanded && styles.upsideDown}
        />
      </Touchable>
      {isExpanded && <Text style={styles.description}>{text}</Text>}
    </>
  );
}

/**
 * The switch is drawn at 65 percent on iOS. A transform changes the drawing and not the layout, so
 * the switch still takes up its full size in the row.
 */
const styles = StyleSheet.create({
  chip: {
    alignSelf: 'flex-start',
    paddingHorizontal: LayoutDimensions.spacing2x,
    paddingVertical: LayoutDimensions.spacingHalf,
    borderRadius: LayoutDimensions.spacing,
    backgroundColor: Color.primary50,
  },
  chipText: generateFontStyleWith(
    FontFamily.ubuntuBold,
    FontType.caption,
    FontAlignment.left,
    Color.primary400,
  ),
  row: { gap: LayoutDimensions.spacing4x, minHeight: LayoutDimensions.spacing11x },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, FontAlignment.left, Color.gray800),
    flex: 1,
  },
  switch: { transform: [{ scale: Platform.OS === 'ios' ? 0.65 : 1 }] },
  disabled: { opacity: 0.5 },
  disclosure: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: LayoutDimensions.spacing,
    minHeight: LayoutDimensions.spacing11x,
  },
  disclosureText: generateFontStyleWith(
    FontFamily.ubuntuRegular,
    FontType.body2,
    FontAlignment.left,
    Color.primary400,
  ),
  upsideDown: { transform: [{ rotate: '180deg' }] },
  description: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, FontAlignment.left, Color.gray800),
    paddingBottom: LayoutDimensions.spacing3x,
  },
});
