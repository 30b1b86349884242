import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../ui/components/icons/Icon';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import type { LoggingData } from '../loggingData';
import { getBadgeIcon, getIconForDataTypes } from './loggingDataLooks';

type LoggingDataIconWithTitleProps = { item: LoggingData; formattedProperties: string };

export function LoggingDataIconWithTitle({ item, formattedProperties }: LoggingDataIconWithTitleProps) {
  const badge = getBadgeIcon(item.dataType, formattedProperties);
  return (
    <View style={styles.row}>
      <View style={styles.circle}>
        <Icon name={getIconForDataTypes(item.dataType)} size={22} color={Color.primary400} />
        {badge && (
          <View style={styles.badge} testID={badge}>
            <Icon name={badge} size={LayoutDimensions.spacing3x} color={Color.gray0} />
          </View>
        )}
      </View>
      <Text numberOfLines={3} style={styles.title}>
        {item.action}
      </Text>
    </View>
  );
}

const CIRCLE_SIZE = LayoutDimensions.spacing10x;
const BADGE_SIZE = LayoutDimensions.spacing4x;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing3x,
  },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: CIRCLE_SIZE,
    height: CIRCLE_SIZE,
    borderRadius: CIRCLE_SIZE / 2,
    backgroundColor: Color.gray100,
  },
  badge: {
    position: 'absolute',
    right: -LayoutDimensions.spacingHalf,
    bottom: -LayoutDimensions.spacingHalf,
    alignItems: 'center',
    justifyContent: 'center',
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    borderRadius: BADGE_SIZE / 2,
    backgroundColor: Color.info400,
  },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.body1, FontAlignment.left, Color.gray800),
    flex: 1,
  },
});
