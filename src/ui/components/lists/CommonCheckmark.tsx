import { StyleSheet } from 'react-native';
import { Color } from '../../tokens/color';
import { Icon } from '../icons/Icon';

export function CommonCheckmark({ selected }: { selected: boolean }) {
  return selected ? (
    <Icon name="atomsIconsAIconsCheckmark" size={16} color={Color.primary400} style={styles.checkmark} />
  ) : null;
}

const styles = StyleSheet.create({
  checkmark: { alignSelf: 'center' },
});
