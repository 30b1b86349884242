import type { IsFeatureFlagEnabled } from '../../core/config/featureFlags/featureFlags';
import type { JsonConfiguration } from '../../core/config/firebaseRemoteConfiguration';
import {
  LoggingDataLevelTypes,
  LoggingDataTypes,
  type SendNewLoggingEvent,
} from '../../core/services/developerLog/loggingVocabulary';
import { maskSecrets } from '../../core/services/secrets';
import type { WebViewAuthRequirement } from '../webViewParameters';
import type { ConsentsUrlGenerator } from './contract/consentsUrlGenerator';
import type { CorvantaCookieGenerator, WebViewCookie } from './contract/corvantaCookieGenerator';
import type { CustomParametersUrlGenerator } from './contract/customParametersUrlGenerator';
import type { DefaultWebViewScriptGenerator } from './contract/defaultWebViewScriptGenerator';
import type { InjectedObject, InjectedObjectGenerator } from './contract/injectedObjectGenerator';
import { getTrackingsOffAddress, readTrackingsOffPaths } from './contract/trackingsOff';
import { isActionMessage } from './protocols/actionMessage';
import type { WebviewProtocol } from './protocols/webviewProtocol';

export type WrappedWebViewView = {
  setCookies(cookies: WebViewCookie): void;
  setInitialScript(script: string): void;
  setInjectedObject(object: InjectedObject): void;
  /** The first page is requested only now, so everything else is in place for it. */
  load(url: string): void;
  handleMessageAction(action: string): void;
};

/** Applies the contract between the app and the company's pages. */
export class WrappedWebViewPresenter {
  private readonly webviewPaths: readonly string[];

  constructor(
    private readonly view: WrappedWebViewView,
    private readonly cookieGenerator: Pick<CorvantaCookieGenerator, 'generate'>,
    private readonly cleanWebviewCookies: () => Promise<unknown>,
    private readonly consentsUrlGenerator: Pick<ConsentsUrlGenerator, 'generate'>,
    private readonly customParametersUrlGenerator: Pick<CustomParametersUrlGenerator, 'generate'>,
    private readonly webViewScriptGenerator: Pick<DefaultWebViewScriptGenerator, 'generate'>,
    private readonly injectedObjectGenerator: Pick<InjectedObjectGenerator, 'generate'>,
    private readonly logNewEvent: SendNewLoggingEvent,
    private readonly featureFlagEnabled: IsFeatureFlagEnabled,
    remoteConfig: JsonConfiguration,
    private readonly protocols: readonly Pick<
      WebviewProtocol,
      'generate' | 'isForEverySite' | 'onMessage'
    >[] = [],
  ) {
    this.webviewPaths = readTrackingsOffPaths(remoteConfig);
  }

  async onStart(
    initialUrl: string,
    manageConsents: boolean,
    customScript: string | null,
    authRequirement: WebViewAuthRequirement,
    onError?: (error: unknown) => void,
  ): Promise<void> {
    try {
      await this.cleanWebviewCookies();
      this.view.setCookies(await this.cookieGenerator.generate(initialUrl, authRequirement));
      const url = manageConsents ? this.consentsUrlGenerator.generate(initialUrl) : initialUrl;
      this.setInitialScript(customScript);
      this.setInjectedObject();
      this.view.load(this.customParametersUrlGenerator.generate(url));
    } catch (error) {
      onError?.(error);
    }
  }

  /**
   * Whatever a page says that can't be read is left alone. A bank's page, or an advertisement inside a page, can speak
   * too: it may use the clipboard, but neither report purchases nor hold the traveller back.
   */
  onMessage(text: string, isFromBrand: boolean): void {
    try {
      const message: unknown = JSON.parse(text);
      this.log('Received message from webview', { message: maskSecrets(message) });
      this.sendMessageToProtocols(message, isFromBrand);
      if (isFromBrand && isActionMessage(message)) {
        this.view.handleMessageAction(String(message.action));
      }
    } catch {
      // Pages post messages to themselves through the same channel.
    }
  }

  /** False when another address is opened in place of this one. */
  onShouldStartLoadWithRequest(url: string): boolean {
    const address = getTrackingsOffAddress(url, this.webviewPaths, this.featureFlagEnabled);
    if (address !== undefined) {
      this.view.load(address);
    }
    return address === undefined;
  }

  private setInitialScript(customScript: string | null): void {
    const script = [
      this.webViewScriptGenerator.generate(customScript),
      ...this.protocols.map((protocol) => protocol.generate()),
    ].join('\n');
    this.log('Setting initial script', { script });
    this.view.setInitialScript(script);
  }

  private setInjectedObject(): void {
    const object = this.injectedObjectGenerator.generate();
    this.log('Injecting JavaScript object', object);
    this.view.setInjectedObject(object);
  }

  private sendMessageToProtocols(message: unknown, isFromBrand: boolean): void {
    for (const protocol of this.protocols) {
      if (isFromBrand || protocol.isForEverySite) {
        protocol.onMessage(message);
      }
    }
  }

  private log(action: string, properties: object): void {
    this.logNewEvent(action, LoggingDataTypes.Webview, LoggingDataLevelTypes.Info, properties);
  }
}
