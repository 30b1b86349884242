import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '../../../../ui/components/icons/Icon';
import type { IconName } from '../../../../ui/components/icons/icons';
import { Text } from '../../../../ui/components/Text';
import { Touchable } from '../../../../ui/components/Touchable';
import { Color } from '../../../../ui/tokens/color';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { detailStyles } from '../detailStyles';

const HIT_SLOP = { top: 12, bottom: 12 };

type LabeledLinkProps = {
  label: string;
  content: string;
  iconSource?: IconName;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  onLongPress?: () => void;
};

/** An address, a number: a tap uses it, a long press copies it. */
export const LabeledLink = ({
  label,
  content,
  iconSource,
  style,
  onPress,
  onLongPress,
}: LabeledLinkProps) => (
  <View style={[styles.row, style]}>
    {iconSource && <Icon name={iconSource} size={16} color={Color.gray800} style={styles.icon} />}
    <View style={styles.texts}>
      <Text style={detailStyles.label}>{label}</Text>
      <Touchable
        accessibilityRole="link"
        aria-label={`${label}, ${content}`}
        disabled={!onPress}
        hitSlop={HIT_SLOP}
        onPress={onPress}
        onLongPress={onLongPress}
      >
        <Text style={[detailStyles.greyText, detailStyles.underlined]}>{content}</Text>
      </Touchable>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: LayoutDimensions.spacing2x, marginBottom: LayoutDimensions.spacing5x },
  icon: { marginTop: LayoutDimensions.spacingHalf },
  texts: { flex: 1, alignItems: 'flex-start' },
});
