import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../localization/localize';
import { Icon } from '../../ui/components/icons/Icon';
import { Touchable } from '../../ui/components/Touchable';
import { Color } from '../../ui/tokens/color';

export function FlipGameOptions({ onRestartPress }: { onRestartPress: () => void }) {
  return (
    <View style={styles.options}>
      <FlipGameButton onPress={onRestartPress} />
    </View>
  );
}

function FlipGameButton({ onPress }: { onPress: () => void }) {
  return (
    <Touchable
      aria-label={getLocalizedValueFor('games.trumkelo.won.button')}
      style={styles.button}
      onPress={onPress}
    >
      <Icon name="refresh" size={30} color={Color.primary400} />
    </Touchable>
  );
}

const BUTTON_SIZE = 60;

const styles = StyleSheet.create({
  options: {
    flex: 1,
    minHeight: BUTTON_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: BUTTON_SIZE,
    height: BUTTON_SIZE,
    borderWidth: 4,
    borderColor: Color.gray100,
    borderRadius: BUTTON_SIZE / 2,
    backgroundColor: Color.gray0,
  },
});
