import { LocalizedStrings } from '../localization/localizedStrings';
import { forgetInitialLinkAtRestart } from '../navigation/links/getInitialLink';
import { isPaymentUnderWay } from '../navigation/webView/payment/openPayments';
import { appState } from '../platform/appState';
import { getDeviceLocale } from '../platform/deviceLocale';
import { restartApp } from '../platform/restartApp';

/** Android lets travellers choose the app's language while it runs. Texts and dates have theirs from the start. */
export function restartInNewLanguage(): void {
  appState.subscribe((state) => {
    const hasChanged = state === 'active' && getDeviceLocale() !== LocalizedStrings.getInterfaceLanguage();
    if (hasChanged && !isPaymentUnderWay()) {
      // The next time it comes to the front it tries again.
      forgetInitialLinkAtRestart()
        .catch(() => undefined)
        .then(restartApp)
        .catch(() => undefined);
    }
  });
}
