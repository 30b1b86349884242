import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { getLocalizedValueFor } from '../../localization/localize';
import { alert } from '../../platform/alert';

/** Says why a page can't be shown: the traveller's connection, or the page. */
export function showWebViewAlert(): void {
  if (diContainer.get(ServiceKeys.NetworkStore).getState().hasConnection) {
    alert.show({
      title: getLocalizedValueFor('app.general.error.500.title'),
      message: getLocalizedValueFor('app.webview.generic_error.body'),
    });
  } else {
    alert.show({
      title: getLocalizedValueFor('app.webview.offline_error.title'),
      message: getLocalizedValueFor('app.webview.offline_error.body'),
      button: getLocalizedValueFor('app.webview.offline_error.cta'),
    });
  }
}
