import { StyleSheet } from 'react-native';
import { Color } from '../../tokens/color';
import { Icon } from '../icons/Icon';

export function CommonArrow() {
  return <Icon name="aControlsDisclosureLeft16" size={16} color={Color.gray400} style={styles.arrow} />;
}

const styles = StyleSheet.create({
  arrow: { alignSelf: 'center' },
});
