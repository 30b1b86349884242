import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { ScrollView, StyleSheet, View } from 'react-native';
import { StorageKeys } from '../../core/networking/storage/storageKeys';
import type { RootParamList } from '../../navigation/rootParamList';
import { encryptedStorage } from '../../platform/encryptedStorage';
import { keyValueStorage } from '../../platform/keyValueStorage';
import { CommonArrow } from '../../ui/components/lists/CommonArrow';
import { ShadowView } from '../../ui/components/ShadowView';
import { Text } from '../../ui/components/Text';
import { Touchable } from '../../ui/components/Touchable';
import { Color } from '../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../ui/tokens/fonts';
import { LayoutDimensions } from '../../ui/tokens/layoutDimensions';
import { ShadowType } from '../../ui/tokens/shadows';

type Row = { label: string; onPress: () => void };

/** What the app already holds in memory stays until the next start. A storage that fails keeps what it has. */
const run = (reset: () => Promise<void>) => () => void reset().catch(() => undefined);

/** The menu of the app's own developers. */
export default function DevScreen() {
  const navigation = useNavigation<StackNavigationProp<RootParamList>>();
  const rows: Row[] = [
    { label: 'Shadows', onPress: () => navigation.navigate('DevShadowsScreen') },
    { label: 'Price Formatter', onPress: () => navigation.navigate('DevPriceFormatterScreen') },
    { label: 'React Native Modal', onPress: () => navigation.navigate('DevModalDemoScreen') },
    { label: 'Text Inputs', onPress: () => navigation.navigate('DevTextInputScreen') },
    { label: 'Clear Async Storage', onPress: run(() => keyValueStorage.clear()) },
    { label: 'Clear Encrypted Storage', onPress: run(() => encryptedStorage.clear()) },
    {
      label: 'Clear Distributed Session',
      onPress: run(() => encryptedStorage.removeItem(StorageKeys.encryptedKeys.mpToken)),
    },
    { label: 'Store Rating', onPress: () => navigation.navigate('DevStoreRatingScreen') },
    { label: 'Markdown editor', onPress: () => navigation.navigate('DevMarkdownScreen') },
    { label: 'Haptic feedback', onPress: () => navigation.navigate('DevHapticScreen') },
  ];
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.list}>
      {rows.map(({ label, onPress }) => (
        <Touchable key={label} onPress={onPress}>
          <ShadowView type={ShadowType.shadow6} borderRadius={8} viewStyle={styles.row}>
            <Text style={styles.label}>{label}</Text>
            <View>
              <CommonArrow />
            </View>
          </ShadowView>
        </Touchable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    backgroundColor: Color.gray50,
  },
  list: {
    paddingVertical: LayoutDimensions.spacing4x,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: LayoutDimensions.spacing14x,
    marginHorizontal: LayoutDimensions.spacing4x,
    marginVertical: LayoutDimensions.spacing2x,
    paddingHorizontal: LayoutDimensions.spacing4x,
    borderRadius: 8,
    backgroundColor: Color.gray0,
  },
  label: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.left, Color.gray800),
    flex: 1,
  },
});
