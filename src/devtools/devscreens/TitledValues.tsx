import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '../../ui/components/Text';
import { LayoutDimensions } from '../../ui/tokens/layoutDimensions';
import { devScreenStyles } from './devScreenStyles';

/** A screen of values, each below its title. */
export function TitledValues({ rows }: { rows: readonly (readonly [title: string, value: string])[] }) {
  return (
    <ScrollView style={devScreenStyles.screen} contentContainerStyle={devScreenStyles.content}>
      {rows.map(([title, value]) => (
        <View key={title} style={styles.row}>
          <Text style={devScreenStyles.title}>{title}</Text>
          <Text selectable style={devScreenStyles.text}>
            {value}
          </Text>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ row: { marginBottom: LayoutDimensions.spacing4x } });
