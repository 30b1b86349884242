import {
  type LanguageAndPlatformBusinessProfileRetriever,
  languageAndPlatformBusinessProfileRetriever,
} from '../../../core/config/languageAndPlatformBusinessProfileRetriever';
import { AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import { isPlatformData, PlatformDataEvent } from '../contract/platformData';
import { type ActionMessage, isActionMessage } from './actionMessage';
import { WebviewProtocol } from './webviewProtocol';

const LOG_SCREEN_VIEW = 'LOG_SCREEN_VIEW';

/**
 * Sends what the page's data layer holds already, then everything that the page adds to it. Android runs the script
 * again after each jump inside a page.
 */
const PLATFORM_DATA_FORWARDER = `
if (window.isPlatformDataForwarded) return true;
window.isPlatformDataForwarded = true;
var forward = function (entry) {
  if (entry && (entry.event === '${PlatformDataEvent.Visit}' || entry.event === '${PlatformDataEvent.Conversion}')) {
    window.ReactNativeWebView.postMessage(JSON.stringify({ action: '${LOG_SCREEN_VIEW}', data: entry }));
  }
};
var entries = Array.isArray(window.platformData) ? window.platformData : [];
entries.forEach(forward);
window.platformData = new Proxy(entries, {
  set: function (target, name, value) {
    forward(value);
    target[name] = value;
    return true;
  },
});`;

export class LogScreenViewWebViewProtocol extends WebviewProtocol<ActionMessage> {
  constructor(
    private readonly isAction: typeof isActionMessage,
    private readonly businessProfiles: Pick<
      LanguageAndPlatformBusinessProfileRetriever,
      'getLanguageAndCountry'
    >,
    private readonly analytics: Pick<AnalyticsTrackerApi, 'log'>,
  ) {
    super(PLATFORM_DATA_FORWARDER);
  }

  protected shouldHandle(message: unknown): message is ActionMessage {
    return this.isAction(message) && message.action === LOG_SCREEN_VIEW;
  }

  protected handle({ data }: ActionMessage): void {
    if (!isPlatformData(data)) {
      return;
    }
    const { language, country } = this.businessProfiles.getLanguageAndCountry();
    void this.analytics.log('screen_view', {
      page_brand: data.page?.brand,
      page_category: data.page?.category,
      page_section: data.page?.section,
      searchID: data.search?.searchId,
      hdp_search_id: data.search?.hdpSearchId,
      product_category: data.product?.category,
      booking_id: data.transactionId,
      country: country.toLowerCase(),
      lang: language,
    });
  }
}

export const logScreenViewWebViewProtocol = new LogScreenViewWebViewProtocol(
  isActionMessage,
  languageAndPlatformBusinessProfileRetriever,
  AnalyticsTrackerApi.getInstance(),
);
