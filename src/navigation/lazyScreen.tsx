import { type ComponentType, lazy, Suspense } from 'react';
import { View } from 'react-native';
import { Color } from '../ui/tokens/color';

type ScreenModule<P> = { default: ComponentType<P> };

/** A screen whose code loads when it is first opened. `preload` fetches it ahead of the tap. */
export function lazyScreen<P extends object>(load: () => Promise<ScreenModule<P>>) {
  const Loaded = lazy(load) as ComponentType<P>;
  function LazyScreen(properties: P) {
    return (
      <Suspense fallback={<View style={{ flex: 1, backgroundColor: Color.gray0 }} />}>
        <Loaded {...properties} />
      </Suspense>
    );
  }
  LazyScreen.preload = load;
  return LazyScreen;
}
