import { ScrollView, StyleSheet } from 'react-native';
import { Color } from '../../../ui/tokens/color';
import { SearchContainer } from './SearchContainer';

export default function SearchScreen() {
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <SearchContainer showShadow={false} expanded />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.gray50 },
  content: { flexGrow: 1 },
});
