import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Color } from '../ui/tokens/color';

type ScreenModule<P> = { default: ComponentType<P> };

/**
 * A screen whose code loads when it is first opened. `preload` fetches it ahead of the tap, and then it shows at
 * once. When the code can't be had, the screen fails; mounted anew, it tries again.
 */
export function lazyScreen<P extends object>(load: () => Promise<ScreenModule<P>>) {
  let Loaded: ComponentType<P> | undefined;
  const preload = async () => {
    Loaded ??= (await load()).default;
    return Loaded;
  };

  function LazyScreen(properties: P) {
    const [Screen, setScreen] = useState(() => Loaded);
    const [failure, setFailure] = useState<{ error: unknown }>();

    useEffect(() => {
      if (!Screen) {
        preload().then(
          (LoadedScreen) => setScreen(() => LoadedScreen),
          (error) => setFailure({ error }),
        );
      }
    }, [Screen]);

    if (failure) {
      throw failure.error;
    }
    return Screen ? <Screen {...properties} /> : <View style={styles.empty} />;
  }
  LazyScreen.preload = preload;
  return LazyScreen;
}

const styles = StyleSheet.create({ empty: { flex: 1, backgroundColor: Color.gray0 } });
