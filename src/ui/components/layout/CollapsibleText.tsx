import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Color } from '../../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { Icon } from '../icons/Icon';
import { Picture, type PictureSource } from '../images/Picture';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

type CollapsibleTextProps = {
  title: string;
  description: string;
  iconSource?: PictureSource;
  /** How it starts. */
  collapsed?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A title whose description a link reveals and hides. */
export function CollapsibleText({
  title,
  description,
  iconSource,
  collapsed = true,
  style,
}: CollapsibleTextProps) {
  const [isCollapsed, setIsCollapsed] = useState(collapsed);
  return (
    <View style={[styles.row, style]}>
      {iconSource !== undefined && (
        <Picture source={iconSource} size={16} color={Color.gray400} style={styles.icon} />
      )}
      <View style={styles.column}>
        <Text style={styles.title}>{title}</Text>
        {!isCollapsed && <Text style={styles.description}>{description}</Text>}
        <Touchable
          aria-expanded={!isCollapsed}
          hitSlop={HIT_SLOP}
          style={styles.toggle}
          onPress={() => setIsCollapsed(!isCollapsed)}
        >
          <Text style={styles.link}>
            {getLocalizedValueFor(isCollapsed ? 'app.general.show_more' : 'app.general.show_less')}
          </Text>
          <Icon
            name="collapsible_arrow"
            size={16}
            color={Color.gray400}
            style={[styles.arrow, !isCollapsed && styles.turned]}
          />
        </Touchable>
      </View>
    </View>
  );
}

const HIT_SLOP = { top: 12, bottom: 12 };

const smallText = generateFontStyleWith(
  FontFamily.ubuntuRegular,
  FontType.small,
  FontAlignment.left,
  Color.gray400,
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    width: '100%',
  },
  icon: {
    marginTop: LayoutDimensions.spacingHalf,
    marginRight: LayoutDimensions.spacing2x,
  },
  column: {
    flex: 1,
  },
  title: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, FontAlignment.left, Color.gray400),
  description: {
    ...smallText,
    marginTop: LayoutDimensions.spacing,
  },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    marginTop: LayoutDimensions.spacing,
  },
  link: {
    ...smallText,
    textDecorationLine: 'underline',
  },
  arrow: {
    marginLeft: LayoutDimensions.spacing,
  },
  turned: {
    transform: [{ rotate: '180deg' }],
  },
});
