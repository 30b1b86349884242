import { type ReactNode, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/icons';
import { Touchable } from '../Touchable';
import { AlertHeaderSize, AlertType, colorSchemeMap, iconMap, iconSizeMap } from './alertType';

type AlertProps = {
  type: AlertType;
  headerSize?: AlertHeaderSize;
  style?: StyleProp<ViewStyle>;
  borderless?: boolean;
  /** Replaces the icon of the type. */
  icon?: IconName;
  /** A tap anywhere on the alert expands and collapses it. */
  collapsible?: boolean;
  isInitiallyCollapsed?: boolean;
  collapsedNode?: ReactNode;
  expandedNode?: ReactNode;
  /** Gets true when the alert is about to expand. */
  onCollapseCtaPress?: (isExpanding: boolean) => void;
  testID?: string;
  /** Stands beside the icon. */
  children?: ReactNode;
};

/** A tinted box for messages inside a screen. */
export function Alert({
  type,
  headerSize = AlertHeaderSize.Normal,
  style,
  borderless = false,
  icon = iconMap[type],
  collapsible = false,
  isInitiallyCollapsed = true,
  collapsedNode,
  expandedNode,
  onCollapseCtaPress,
  testID = '',
  children,
}: AlertProps) {
  const [isCollapsed, setIsCollapsed] = useState(isInitiallyCollapsed);
  const { background, label } = colorSchemeMap[type];
  const iconSize = iconSizeMap[headerSize];
  const toggle = () => {
    onCollapseCtaPress?.(isCollapsed);
    setIsCollapsed(!isCollapsed);
  };

  const frameStyle = [
    styles.frame,
    style,
    !borderless && { borderWidth: 1, borderColor: label },
    { backgroundColor: background },
  ];
  const content = (
    <>
      <View style={styles.header} testID={`${testID}AlertBox`}>
        {children && (
          <>
            <Icon name={icon} size={iconSize} color={label} style={styles.icon} />
            <View style={styles.headerContent}>{children}</View>
          </>
        )}
        {collapsible && (
          <Touchable
            aria-expanded={!isCollapsed}
            aria-label={getLocalizedValueFor(isCollapsed ? 'app.general.show_more' : 'app.general.show_less')}
            hitSlop={HIT_SLOP}
            style={[styles.chevron, !isCollapsed && styles.turned]}
            onPress={toggle}
          >
            <Icon name="aControlsDisclosureExpand24Ios" size={iconSize} color={label} />
          </Touchable>
        )}
      </View>
      {isCollapsed ? collapsedNode : expandedNode}
    </>
  );
  return collapsible ? (
    // For a larger area to tap. The chevron is the button of keyboards and screen readers.
    <Pressable accessible={false} tabIndex={-1} style={frameStyle} onPress={toggle}>
      {content}
    </Pressable>
  ) : (
    <View {...(type === AlertType.error && alarm)} style={frameStyle}>
      {content}
    </View>
  );
}

const HIT_SLOP = 14;
const alarm = { role: 'alert', 'aria-live': 'assertive' } as const;

const styles = StyleSheet.create({
  frame: {
    alignSelf: 'stretch',
    marginTop: LayoutDimensions.spacing4x,
    paddingHorizontal: LayoutDimensions.spacing4x,
    paddingVertical: LayoutDimensions.spacing3x,
    borderRadius: 8,
  },
  header: {
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  icon: {
    alignSelf: 'center',
  },
  headerContent: {
    flexGrow: 1,
    flexShrink: 1,
    alignItems: 'flex-start',
    marginHorizontal: LayoutDimensions.spacing2x,
  },
  chevron: {
    alignSelf: 'center',
    marginLeft: 'auto',
  },
  turned: {
    transform: [{ rotate: '180deg' }],
  },
});
