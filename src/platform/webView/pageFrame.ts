import { getSandboxAddress } from '../address';
import { toFrameAddress } from './frameAddress';
import { openForPage } from './openForPage';
import type { WebViewProps, WebViewRequest, WebViewState } from './webViewTypes';

/** What the script in the frame's pages says. */
type FrameMessage = { webView: string; url: string; title: string } & (
  | { type: 'start' | 'load' }
  | { type: 'moved'; isNew: boolean }
  | { type: 'message'; data: string }
  | { type: 'httpError'; statusCode: number; description: string }
  | { type: 'error'; code: number; description: string }
  /** The page wants to open another one, or its server leads there. */
  | { type: 'ask'; id: string; target: string; sendsForm: boolean; isRedirect: boolean; top: number }
);

function isFrameMessage(data: unknown, session: string): data is FrameMessage {
  return typeof data === 'object' && data !== null && 'webView' in data && data.webView === session;
}

/** What holds for the next page alone. */
type NextPage = { headers?: Record<string, string>; top?: number };

const isWebAddress = (address: string) => /^https?:/i.test(address);

/** A page to come back to, and how far down it the traveller was. */
type PastPage = { url: string; top: number };

/** Makes a frame of the browser behave as a phone's web view, with the sandbox's help. */
export class PageFrame {
  private readonly session = crypto.randomUUID().replaceAll('-', '');
  private readonly history: PastPage[] = [];
  private position = -1;
  private isReopening = false;
  private openings = 0;
  /** A page could not be asked for: the one before it still shows, and going back leads there. */
  private hasNextFailed = false;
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
      void this.open(uri, { headers });
    }
  }

  goBack(): void {
    if (this.hasNextFailed) {
      this.hasNextFailed = false;
      this.getProperties().onNavigationStateChange?.(this.state());
    } else if (this.position > 0) {
      this.position -= 1;
      this.reopen();
    }
  }

  injectJavaScript(script: string): void {
    this.tell({ type: 'run', script });
  }

  private reopen(): void {
    const past = this.history[this.position];
    if (past) {
      this.isReopening = true;
      void this.open(past.url, { top: past.top });
    }
  }

  private async open(address: string, nextPage: NextPage): Promise<void> {
    try {
      const frameAddress = await this.prepare(address, nextPage);
      if (frameAddress) {
        this.frame.contentWindow?.location.replace(frameAddress);
      }
    } catch (error) {
      this.page = { url: address, title: '', loading: false };
      // What came before couldn't be shown either.
      this.position = -1;
      this.history.length = 0;
      this.isReopening = false;
      this.fail(error);
    }
  }

  private async follow(id: string, target: string): Promise<void> {
    try {
      const address = await this.prepare(target);
      if (address) {
        this.tell({ type: 'go', id, address });
      }
    } catch (error) {
      this.hasNextFailed = true;
      this.fail(error);
    }
  }

  /**
   * Hands over what the next page needs, and gives its address in the frame; nothing when another page was opened
   * meanwhile. Fails without a connection, of which the frame would only show the browser's own page.
   */
  private async prepare(address: string, nextPage: NextPage = {}): Promise<string | undefined> {
    this.openings += 1;
    const opening = this.openings;
    const properties = this.getProperties();
    const sandbox = getSandboxAddress();
    const isLatest = () => opening === this.openings;
    if (!sandbox) {
      throw new Error('Pages open in the browser only beside the sandbox');
    }
    const handedOver = fetch(`${sandbox}/sandbox/webviews/${this.session}`, {
      method: 'PUT',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({
        ...nextPage,
        before: properties.injectedJavaScriptBeforeContentLoaded,
        after: properties.injectedJavaScript,
        object: JSON.stringify(properties.injectedJavaScriptObject),
      }),
    });
    await handedOver.catch((error) => {
      if (isLatest()) {
        throw error;
      }
    });
    return isLatest() ? toFrameAddress(address, this.session, sandbox) : undefined;
  }

  private fail(error: unknown): void {
    this.getProperties().onNavigationStateChange?.(this.state());
    this.getProperties().onError?.(this.event({ code: -1, description: String(error) }));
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
    // What screen readers call the frame.
    this.frame.title = message.title || this.frame.title;
    const properties = this.getProperties();
    switch (message.type) {
      case 'start':
        this.page.loading = true;
        this.hasNextFailed = false;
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

  private remember(url: string, isNew = url !== this.history[this.position]?.url): void {
    if (isNew && !this.isReopening) {
      this.position += 1;
      this.history.length = this.position;
    }
    this.history[this.position] = { url, top: 0 };
    this.isReopening = false;
  }

  private answer({ id, target, sendsForm, isRedirect, top }: Extract<FrameMessage, { type: 'ask' }>): void {
    const current = this.history[this.position];
    if (current && !isRedirect) {
      current.top = top;
    }
    if (!isWebAddress(target)) {
      // Mail, telephone and other apps are not for the frame.
      openForPage(target, this.getProperties().mayOpenApps?.(this.page.url) === true);
    } else if (this.isAllowed({ url: target, sendsForm })) {
      void this.follow(id, target);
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
    return {
      ...this.page,
      canGoBack: this.hasNextFailed || this.position > 0,
      canGoForward: this.position < this.history.length - 1,
    };
  }

  private event<Details extends object>(details: Details) {
    return { nativeEvent: { ...details, ...this.state() } };
  }
}
