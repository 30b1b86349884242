import { StyleSheet, View } from 'react-native';
import { Color } from '../../tokens/color';
import { Spinner } from '../Spinner';

export type FullScreenLoaderProps = { transparent?: boolean; testID?: string };

const SPINNER_SIZE = 74;

/** Covers its parent while that has nothing to show yet. */
export function FullScreenLoader({ transparent = false, testID = '' }: FullScreenLoaderProps) {
  return (
    <View
      testID={`${testID}FullScreenLoader`}
      style={[styles.layer, { backgroundColor: transparent ? Color.transparent : Color.gray0 }]}
    >
      <Spinner size={SPINNER_SIZE} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    inset: 0,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
