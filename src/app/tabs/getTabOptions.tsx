import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { Icon } from '../../ui/components/icons/Icon';
import type { IconName } from '../../ui/components/icons/icons';
import { Text } from '../../ui/components/Text';
import { Color } from '../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../ui/tokens/fonts';
import { LayoutDimensions } from '../../ui/tokens/layoutDimensions';

export const TAB_ICON_SIZE = 22;

const labelStyleOf = (fontFamily: FontFamily) =>
  generateFontStyleWith(fontFamily, FontType.caption, FontAlignment.center, Color.gray400);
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
      <Text
        numberOfLines={1}
        style={[
          focused ? focusedLabelStyle : labelStyle,
          { color },
          position === 'beside-icon' && { paddingHorizontal: LayoutDimensions.spacing4x },
        ]}
      >
        {children}
      </Text>
    ),
  };
}
