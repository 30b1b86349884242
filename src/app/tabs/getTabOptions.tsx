import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../ui/components/icons/Icon';
import type { IconName } from '../../ui/components/icons/icons';
import { Text } from '../../ui/components/Text';
import { Color } from '../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../ui/tokens/fonts';
import { LayoutDimensions } from '../../ui/tokens/layoutDimensions';

export const TAB_ICON_SIZE = 22;
/** What the navigation library leaves free around icon and label. */
export const TAB_ITEM_PADDING = 5;

const labelStyleOf = (fontFamily: FontFamily) =>
  generateFontStyleWith(fontFamily, FontType.caption, FontAlignment.center, Color.gray400);
const styles = StyleSheet.create({
  beside: { paddingHorizontal: LayoutDimensions.spacing4x },
  // Reaches beyond the tab where it must: five of them leave little room on a small phone.
  below: { alignSelf: 'stretch', marginHorizontal: -2 * TAB_ITEM_PADDING },
});
const labelStyle = labelStyleOf(FontFamily.ubuntuRegular);
const focusedLabelStyle = labelStyleOf(FontFamily.ubuntuBold);

/** The look of one tab. Without a focused icon the same one serves both states. */
export function getTabOptions(icon: IconName, focusedIcon: IconName = icon): BottomTabNavigationOptions {
  return {
    tabBarActiveTintColor: Color.primary400,
    tabBarInactiveTintColor: Color.gray400,
    tabBarIcon: ({ focused, color }) => (
      <Icon name={focused ? focusedIcon : icon} size={TAB_ICON_SIZE} color={color} />
    ),
    tabBarLabel: ({ focused, color, position, children }) => (
      <View style={position === 'beside-icon' ? styles.beside : styles.below}>
        <Text numberOfLines={1} style={[focused ? focusedLabelStyle : labelStyle, { color }]}>
          {children}
        </Text>
      </View>
    ),
  };
}
