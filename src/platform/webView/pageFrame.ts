import { getSandboxAddress } from '../address';
import { linkOpener } from '../linkOpener';
import { toFrameAddress } from './frameAddress';
import type { WebViewProps, WebViewRequest, WebViewState } from './webViewTypes';

/** What the script in the frame's pages says. */
type FrameMessage = { webView: string; url: string; title: string } & (
  | { type: 'start' | 'load' }
  | { type: 'moved'; isNew: boolean }
  | { type: 'message'; data: string }
  | { type: 'httpError'; statusCode: number; description: string }
  | { type: 'error'; code: number; description: string }
  /** The page wants to open another one, or its server leads there. */
  | { type: 'ask'; id: string; target: string; sendsForm: boolean; isRedirect: boolean }
);

function isFrameMessage(data: unknown, session: string): data is FrameMessage {
  return typeof data === 'object' && data !== null && 'webView' in data && data.webView === session;
}

const isWebAddress = (address: string) => /^https?:/i.test(address);

/** Makes a frame of the browser behave as a phone's web view, with the sandbox's help. */
export class PageFrame {
  private readonly session = crypto.randomUUID().replaceAll('-', '');
  private readonly history: string[] = [];
  private position = -1;
  private isReopening = false;
  private openings = 0;
  private page = { url: '', title: '', loading: false };

  constructor(
    private readonly frame: HTMLIFrameElement,
    private readonly getProperties: () => Omit<WebViewProps, 'ref'>,
  ) {
    window.addEventListener('message', this.onWindowMessage);
  }

  dispose(): void {
    this.openings += 1;
    window.removeEventListener('message', this.onWindowMessage);
  }

  /** Opens the source as the app gave it: the app is asked about it like about any other page. */
  start({ uri, headers }: WebViewProps['source']): void {
    if (this.isAllowed({ url: uri })) {
      void this.open(uri, headers);
    }
  }

  goBack(): void {
    if (this.position > 0) {
      this.position -= 1;
      this.reopen();
    }
  }

  injectJavaScript(script: string): void {
    this.tell({ type: 'run', script });
  }

  private reopen(): void {
    const address = this.history[this.position];
    if (address !== undefined) {
      this.isReopening = true;
      void this.open(address);
    }
  }

  private async open(address: string, headers?: Record<string, string>): Promise<void> {
    this.openings += 1;
    const opening = this.openings;
    const properties = this.getProperties();
    const sandbox = getSandboxAddress();
    try {
      if (!sandbox) {
        throw new Error('Pages open in the browser only beside the sandbox');
      }
      await fetch(`${sandbox}/sandbox/webviews/${this.session}`, {
        method: 'PUT',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify({
          headers,
          before: properties.injectedJavaScriptBeforeContentLoaded,
          after: properties.injectedJavaScript,
          object: JSON.stringify(properties.injectedJavaScriptObject),
        }),
      });
      if (opening === this.openings) {
        this.frame.contentWindow?.location.replace(toFrameAddress(address, this.session, sandbox));
      }
    } catch (error) {
      if (opening === this.openings) {
        this.page = { url: address, title: '', loading: false };
        this.getProperties().onError?.(this.event({ code: -1, description: String(error) }));
      }
    }
  }

  private readonly onWindowMessage = ({ source, data }: MessageEvent<unknown>) => {
    if (source === this.frame.contentWindow && isFrameMessage(data, this.session)) {
      this.receive(data);
    }
  };

  private receive(message: FrameMessage): void {
    if (message.type === 'ask') {
      this.answer(message);
      return;
    }
    this.page = { url: message.url, title: message.title, loading: this.page.loading };
    const properties = this.getProperties();
    switch (message.type) {
      case 'start':
        this.page.loading = true;
        this.remember(message.url);
        properties.onLoadStart?.(this.event({}));
        break;
      case 'load':
        this.page.loading = false;
        properties.onLoadProgress?.(this.event({ progress: 1 }));
        properties.onLoad?.(this.event({}));
        properties.onLoadEnd?.(this.event({}));
        break;
      case 'moved':
        this.remember(message.url, message.isNew);
        break;
      case 'message':
        properties.onMessage?.(this.event({ data: message.data }));
        return;
      case 'httpError':
        properties.onHttpError?.(this.event(message));
        return;
      case 'error':
        this.page.loading = false;
        properties.onError?.(this.event(message));
        properties.onLoadEnd?.(this.event({}));
        break;
    }
    properties.onNavigationStateChange?.(this.state());
  }

  private remember(url: string, isNew = url !== this.history[this.position]): void {
    if (isNew && !this.isReopening) {
      this.position += 1;
      this.history.length = this.position;
    }
    this.history[this.position] = url;
    this.isReopening = false;
  }

  private answer({ id, target, sendsForm, isRedirect }: Extract<FrameMessage, { type: 'ask' }>): void {
    const sandbox = getSandboxAddress();
    if (!isWebAddress(target)) {
      // Mail, telephone and other apps are not for the frame.
      void linkOpener.open(target).catch(() => undefined);
    } else if (this.isAllowed({ url: target, sendsForm }) && sandbox) {
      this.tell({ type: 'go', id, address: toFrameAddress(target, this.session, sandbox) });
      return;
    }
    if (isRedirect) {
      // A redirect has emptied the frame already.
      this.reopen();
    }
  }

  private isAllowed(request: WebViewRequest): boolean {
    return this.getProperties().onShouldStartLoadWithRequest?.(request) ?? true;
  }

  private tell(message: object): void {
    this.frame.contentWindow?.postMessage({ webView: this.session, ...message }, '*');
  }

  private state(): WebViewState {
    return { ...this.page, canGoBack: this.position > 0 };
  }

  private event<Details extends object>(details: Details) {
    return { nativeEvent: { ...details, ...this.state() } };
  }
}
