import { Dimensions, StyleSheet } from 'react-native';
import { initialWindowMetrics, type Metrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { LoggingButtonOverlay } from '../devtools/logging/button/LoggingButtonOverlay';
import { GestureRoot } from '../platform/GestureRoot';
import { tellTouch } from '../platform/modalQueue';
import { NetworkConnectivityModalContainer } from './connectivity/NetworkConnectivityModalContainer';
import { MainNavigator } from './MainNavigator';
import { QABanner } from './QABanner';
import { SharedToastNotificationContainer } from './toast/SharedToastNotificationContainer';

/** The whole app: its screens, and what stays on top of whatever screen is shown. */
export function App() {
  return (
    <GestureRoot style={styles.root} onTouchStart={tellTouch}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics ?? getBrowserMetrics()}>
        <MainNavigator />
        <NetworkConnectivityModalContainer />
        <QABanner />
        <LoggingButtonOverlay />
        <SharedToastNotificationContainer />
      </SafeAreaProvider>
    </GestureRoot>
  );
}

/** Without them a browser would first draw an empty page, to measure it. The real insets follow. */
function getBrowserMetrics(): Metrics {
  const { width, height } = Dimensions.get('window');
  return { frame: { x: 0, y: 0, width, height }, insets: { top: 0, right: 0, bottom: 0, left: 0 } };
}

const styles = StyleSheet.create({ root: { flex: 1 } });
