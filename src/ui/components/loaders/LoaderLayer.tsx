import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spinner } from '../Spinner';

const SPINNER_SIZE = 74;

type Props = { backgroundColor: string; testID?: string; children?: ReactNode };

/** Covers its parent with a large spinner. */
export function LoaderLayer({ backgroundColor, testID, children }: Props) {
  return (
    <View testID={testID} style={[styles.layer, { backgroundColor }]}>
      <Spinner size={SPINNER_SIZE} />
      {children}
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
