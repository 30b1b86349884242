import { StyleSheet, View } from 'react-native';
import { Color } from '../../tokens/color';
import { Icon } from '../icons/Icon';

const BOX_SIZE = 18;

export function CommonBoxedCheckMark({ selected }: { selected: boolean }) {
  return (
    <View style={[styles.box, selected && styles.selected]}>
      {selected && <Icon name="atomsIconsAIconsCheckmark" size={BOX_SIZE * 0.8} color={Color.gray0} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'center',
    width: BOX_SIZE,
    height: BOX_SIZE,
    borderRadius: 3,
    borderWidth: 0.8,
    borderColor: Color.gray400,
  },
  selected: {
    borderColor: Color.primary400,
    backgroundColor: Color.primary400,
  },
});
