import './registrationRoot';
import { AppRegistry } from 'react-native';
import { ErrorMonitoringSentry } from '../core/services/errorMonitoring/errorMonitoringSentry';
import { withOverTheAirUpdates } from '../platform/overTheAirUpdates';
import { App } from './App';

/** The phones' native shells ask for the app by this name, which app.config.ts gives them. */
const APP_NAME = 'MobileApp';

export function registerApp(Root = App): void {
  const errorMonitoring = ErrorMonitoringSentry.getInstance();
  errorMonitoring.initialize();
  AppRegistry.registerComponent(APP_NAME, () => withOverTheAirUpdates(errorMonitoring.wrap(Root)));
}

/** Phones draw by themselves what is registered. */
export function drawInBrowser(): void {
  AppRegistry.runApplication(APP_NAME, { rootTag: document.getElementById('root') });
}
