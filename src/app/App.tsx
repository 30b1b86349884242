import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { NetworkConnectivityModalContainer } from './connectivity/NetworkConnectivityModalContainer';
import { MainNavigator } from './MainNavigator';
import { QABanner } from './QABanner';
import { SharedToastNotificationContainer } from './toast/SharedToastNotificationContainer';

/** The whole app: its screens, and what stays on top of whatever screen is shown. */
export function App() {
  return (
    <GestureHandlerRootView style={styles.root}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <MainNavigator />
        <NetworkConnectivityModalContainer />
        <QABanner />
        <SharedToastNotificationContainer />
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
