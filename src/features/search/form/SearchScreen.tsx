import { useEffect, useReducer } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { lazyOverlay } from '../../../navigation/lazyScreen';
import { useInertWhileCovered } from '../../../navigation/useInertWhileCovered';
import { Color } from '../../../ui/tokens/color';
import { useNewDayEffect } from '../../../ui/utilities/useNewDayEffect';
import { preloadSelectorScreens } from '../selectorScreens';
import { SearchContainer } from './SearchContainer';

/** Brings the next screen early, so that the first flights show as soon as they are found. */
const FlightResultsRehearsal = lazyOverlay(async () => ({
  default: (await import('../../flights/results/FlightSearchResultsScreen')).FlightResultsRehearsal,
}));

export default function SearchScreen() {
  const screen = useInertWhileCovered();
  const { bottom } = useSafeAreaInsets();
  useEffect(() => {
    void preloadSelectorScreens();
  }, []);
  // Dates may have passed since. Drawn anew, the form shows those that it would search for.
  const [, drawAnew] = useReducer((times: number) => times + 1, 0);
  useNewDayEffect(drawAnew);
  return (
    <View ref={screen} style={styles.screen}>
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom }]}>
        <SearchContainer showShadow={false} expanded />
      </ScrollView>
      <FlightResultsRehearsal />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.gray50 },
  content: { flexGrow: 1 },
});
