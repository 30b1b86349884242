import { StyleSheet } from 'react-native';
import { Icon } from '../../../ui/components/icons/Icon';
import type { IconName } from '../../../ui/components/icons/icons';
import { Touchable } from '../../../ui/components/Touchable';
import { Color } from '../../../ui/tokens/color';

type Props = { image: IconName; label: string; onPress: () => void; testID: string };

export function CircleButton({ image, label, onPress, testID }: Props) {
  return (
    <Touchable aria-label={label} hitSlop={HIT_SLOP} style={styles.circle} testID={testID} onPress={onPress}>
      <Icon name={image} size={ICON_SIZE} color={Color.gray800} testID={testID} />
    </Touchable>
  );
}

const SIZE = 24;
const ICON_SIZE = 12;
const HIT_SLOP = 10;

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    backgroundColor: Color.gray50,
  },
});
