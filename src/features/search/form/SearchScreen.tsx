import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Color } from '../../../ui/tokens/color';
import { preloadSelectorScreens } from '../selectorScreens';
import { SearchContainer } from './SearchContainer';

export default function SearchScreen() {
  const { bottom } = useSafeAreaInsets();
  useEffect(() => {
    void preloadSelectorScreens();
  }, []);
  return (
    <ScrollView style={styles.screen} contentContainerStyle={[styles.content, { paddingBottom: bottom }]}>
      <SearchContainer showShadow={false} expanded />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.gray50 },
  content: { flexGrow: 1 },
});
