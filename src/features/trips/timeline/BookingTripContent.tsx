import { type ReactNode, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  type ScrollHandlerProcessed,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ResourceRecord } from '../../../core/resourceHelper';
import { getLocalizedValueFor } from '../../../localization/localize';
import { SpinnerControlledView } from '../../../ui/components/states/SpinnerControlledView';
import { Color } from '../../../ui/tokens/color';

/** What the scrolling content takes, so that it stands clear of the header and moves it. */
export type HeaderScrolling = { onScroll: ScrollHandlerProcessed; contentContainerStyle: ViewStyle };

type Props = {
  resource: ResourceRecord<unknown>;
  onErrorCtaPress: () => void;
  header: ReactNode;
  children: (scrolling: HeaderScrolling) => ReactNode;
};

/** The header leaves with what is scrolled down, and comes back with the first step up, wherever that is. */
export function BookingTripContent({ resource, onErrorCtaPress, header, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  const [height, setHeight] = useState(0);
  const hidden = useSharedValue(0);
  const lastOffset = useSharedValue(0);

  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    const offset = Math.max(0, contentOffset.y);
    hidden.set(Math.min(height, Math.max(0, hidden.get() + offset - lastOffset.get())));
    lastOffset.set(offset);
  });
  const headerStyle = useAnimatedStyle(() => ({ transform: [{ translateY: -hidden.get() }] }));

  return (
    <View style={styles.screen}>
      {/* Stands first for keyboards and screen readers. */}
      <Animated.View
        style={[styles.header, headerStyle]}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        {header}
      </Animated.View>
      <SpinnerControlledView
        enabledCache
        resource={resource}
        loadingMessage={getLocalizedValueFor('app.bookings.loading.message')}
        onErrorCtaPress={onErrorCtaPress}
      >
        {children({ onScroll, contentContainerStyle: { paddingTop: height, paddingBottom: bottom } })}
      </SpinnerControlledView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.gray0 },
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
});
