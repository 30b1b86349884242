import { ScrollView, StyleSheet, View } from 'react-native';
import { ShadowView } from '../../ui/components/ShadowView';
import { Text } from '../../ui/components/Text';
import { Color } from '../../ui/tokens/color';
import { LayoutDimensions } from '../../ui/tokens/layoutDimensions';
import { ShadowType } from '../../ui/tokens/shadows';
import { devScreenStyles } from './devScreenStyles';

const types = [
  ShadowType.none,
  ShadowType.shadow1,
  ShadowType.shadow1Image,
  ShadowType.shadow3,
  ShadowType.shadow3Primary,
  ShadowType.shadow6,
  ShadowType.shadow10,
  ShadowType.shadow10reverted,
  ShadowType.shadow12,
  ShadowType.shadow12Dark,
];

export default function DevShadowsScreen() {
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={devScreenStyles.screen}
      contentContainerStyle={styles.items}
    >
      {types.map((type) => (
        <View key={type} style={styles.frame}>
          <Text style={devScreenStyles.text}>{type}</Text>
          <ShadowView type={type} borderRadius={8} viewStyle={styles.shadow}>
            <View style={styles.square} />
          </ShadowView>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  items: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    padding: LayoutDimensions.spacing4x,
  },
  frame: {
    alignItems: 'center',
    margin: LayoutDimensions.spacing2x,
    paddingTop: LayoutDimensions.spacing2x,
    borderWidth: 1,
    borderColor: Color.gray200,
    borderRadius: 8,
  },
  shadow: {
    margin: LayoutDimensions.spacing4x,
    borderRadius: 24,
  },
  square: {
    width: 120,
    height: 120,
    borderRadius: 24,
    backgroundColor: Color.gray100,
  },
});
