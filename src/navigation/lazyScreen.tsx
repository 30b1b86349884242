import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Color } from '../ui/tokens/color';

type Load<P> = () => Promise<{ default: ComponentType<P> }>;
type Failure = { error: unknown };

/**
 * A screen whose code loads when it is first opened. `preload` fetches it ahead of the tap, and then it shows at
 * once. When the code can't be had, the screen fails; mounted anew, it tries again.
 */
export function lazyScreen<P extends object>(load: Load<P>) {
  return lazyComponent(load, (failure) => {
    if (failure) {
      throw failure.error;
    }
    return <View style={styles.empty} />;
  });
}

/** The same for what lies over the screens. When its code can't be had, it stays away. */
export const lazyOverlay = <P extends object>(load: Load<P>) => lazyComponent(load, () => null);

function lazyComponent<P extends object>(load: Load<P>, renderMissing: (failure?: Failure) => ReactNode) {
  let Loaded: ComponentType<P> | undefined;
  const preload = async () => {
    Loaded ??= (await load()).default;
    return Loaded;
  };

  function LazyComponent(properties: P) {
    const [Component, setComponent] = useState(() => Loaded);
    const [failure, setFailure] = useState<Failure>();

    useEffect(() => {
      if (!Component) {
        preload().then(
          (LoadedComponent) => setComponent(() => LoadedComponent),
          (error) => setFailure({ error }),
        );
      }
    }, [Component]);

    return Component ? <Component {...properties} /> : renderMissing(failure);
  }
  LazyComponent.preload = preload;
  return LazyComponent;
}

const styles = StyleSheet.create({ empty: { flex: 1, backgroundColor: Color.gray0 } });
