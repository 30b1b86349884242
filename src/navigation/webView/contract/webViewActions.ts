/** What a page says to the app about its open-search widget and its own header. */
export const WebViewWydexActions = {
  WidgetActivated: 'WYDEX_WIDGET_ACTIVATED',
  WidgetClosed: 'WYDEX_WIDGET_CLOSED',
  HeaderActivated: 'WYDEX_HEADER_ACTIVATED',
  HeaderClosed: 'WYDEX_HEADER_CLOSED',
} as const;

/** What the app says to a page. */
export const WebViewNativeActions = {
  WidgetClose: 'APP_NAVIGATION_BACK',
  HeaderCancel: 'APP_HEADER_CANCEL',
} as const;
export type WebViewNativeActions = (typeof WebViewNativeActions)[keyof typeof WebViewNativeActions];

export class NativeWebViewActionsScriptGenerator {
  /** The page's own scripts listen for it as for any window message. */
  generate(action: WebViewNativeActions): string {
    return `window.postMessage(${JSON.stringify({ action })}, window.location.origin);\ntrue;`;
  }
}
