import { Text, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { getLocalizedValueFor } from '../localization/localize';

export function App() {
  return (
    <SafeAreaProvider>
      <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
        <Text>{getLocalizedValueFor('mobile_app.general.tab.explore')}</Text>
      </View>
    </SafeAreaProvider>
  );
}
