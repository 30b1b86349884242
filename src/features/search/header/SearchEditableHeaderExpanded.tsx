import { useEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { getLocalizedValueFor } from '../../../localization/localize';
import { ModalHeader } from '../../../ui/components/header/ModalHeader';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { SearchProductBody, type SearchProductBodyProps } from '../form/SearchProductBody';
import { CollapsableContainer } from './CollapsableContainer';

type Props = Omit<SearchProductBodyProps, 'onTap' | 'containerStyle'> & {
  isVisible: boolean;
  onDismiss: () => void;
  onFindTap: () => void;
};

/** The search form laid over the results. */
export function SearchEditableHeaderExpanded({ isVisible, onDismiss, onFindTap, testID, ...body }: Props) {
  const { top } = useSafeAreaInsets();
  const { isPresent, layerStyle, backdropStyle } = useUnfolding(isVisible);
  if (!isPresent) {
    return null;
  }
  return (
    <Animated.View
      aria-hidden={!isVisible}
      style={[styles.layer, { paddingTop: top }, !isVisible && styles.folding, layerStyle]}
      testID={testID}
    >
      <Animated.View style={[StyleSheet.absoluteFill, backdropStyle]}>
        <Pressable
          accessible={false}
          tabIndex={-1}
          style={styles.backdrop}
          testID={`${testID}Backdrop`}
          onPress={onDismiss}
        />
      </Animated.View>
      <ModalHeader
        title={getLocalizedValueFor('mobile_app.search.edit_your_search')}
        withShadow={false}
        containerStyle={styles.title}
        onCloseTap={onDismiss}
      />
      <ScrollView style={styles.scrollView}>
        <CollapsableContainer expanded={isVisible}>
          <SearchProductBody
            {...body}
            onTap={onFindTap}
            containerStyle={[
              styles.body,
              { paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() },
            ]}
          />
        </CollapsableContainer>
      </ScrollView>
    </Animated.View>
  );
}

/** Keeps the form on the screen until it has folded up. */
function useUnfolding(isVisible: boolean) {
  const [isPresent, setIsPresent] = useState(isVisible);
  const shown = useSharedValue(0);
  if (isVisible && !isPresent) {
    setIsPresent(true);
  }
  useEffect(() => {
    shown.set(
      withTiming(isVisible ? 1 : 0, undefined, (isFinished) => {
        if (isFinished && !isVisible) {
          scheduleOnRN(setIsPresent, false);
        }
      }),
    );
  }, [isVisible, shown]);
  const layerStyle = useAnimatedStyle(() => ({ opacity: shown.get() }));
  const backdropStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(shown.get(), [0, 1], [Color.gray0, Color.dark_overlay]),
  }));
  return { isPresent, layerStyle, backdropStyle };
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 1 },
  // A second tap neither repeats the first nor reaches the results.
  folding: { pointerEvents: 'box-only' },
  backdrop: { flex: 1 },
  title: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  // No higher than the form, so that the backdrop below it can be tapped.
  scrollView: { flexGrow: 0 },
  body: {
    paddingVertical: LayoutDimensions.spacing4x,
    borderBottomLeftRadius: LayoutDimensions.spacing4x,
    borderBottomRightRadius: LayoutDimensions.spacing4x,
    backgroundColor: Color.gray50,
  },
});
