import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../ui/components/icons/Icon';
import type { IconName } from '../../../ui/components/icons/icons';
import { Text } from '../../../ui/components/Text';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';

type TitleWithInfoProps = {
  icon: IconName;
  title: string;
  /** Explains what the title stands for; without it there is nothing to press. */
  onInfoPress?: () => void;
  testID?: string;
};

const TITLE_ICON = 20;
const INFO_ICON = 16;
/** Makes the small icon 44 points wide and high. */
const HIT_SLOP = (LayoutDimensions.spacing11x - INFO_ICON) / 2;

export function TitleWithInfo({ icon, title, onInfoPress, testID = '' }: TitleWithInfoProps) {
  return (
    <View style={styles.row}>
      <Icon name={icon} size={TITLE_ICON} color={Color.gray800} />
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {onInfoPress && (
        <Touchable aria-label={title} hitSlop={HIT_SLOP} testID={`${testID}Info`} onPress={onInfoPress}>
          <Icon name="information" size={INFO_ICON} color={Color.gray400} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: LayoutDimensions.spacing2x },
  title: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title3, FontAlignment.left, Color.gray800),
    flexShrink: 1,
  },
});
