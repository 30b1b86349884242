import { clipboard } from '../../../platform/clipboard';
import { type ActionMessage, isActionMessage } from './actionMessage';
import { WebviewProtocol } from './webviewProtocol';

const WRITE_TO_CLIPBOARD = 'WRITE_TO_CLIPBOARD';

/** A page inside the app may not write to the clipboard, so the app does it for the page. */
const CLIPBOARD_OVERRIDE = `
var writeText = function (text) {
  window.ReactNativeWebView.postMessage(JSON.stringify({ action: '${WRITE_TO_CLIPBOARD}', text: text }));
  return Promise.resolve();
};
if (navigator.clipboard) {
  navigator.clipboard.writeText = writeText;
} else {
  Object.defineProperty(navigator, 'clipboard', { value: { writeText: writeText } });
}`;

export class ClipboardWebviewProtocol extends WebviewProtocol<ActionMessage> {
  override readonly isForEverySite = true;

  constructor(
    private readonly isAction: typeof isActionMessage,
    private readonly deviceClipboard: Pick<typeof clipboard, 'setString'> = clipboard,
  ) {
    super(CLIPBOARD_OVERRIDE);
  }

  protected shouldHandle(message: unknown): message is ActionMessage {
    return this.isAction(message) && message.action === WRITE_TO_CLIPBOARD;
  }

  protected handle({ text }: ActionMessage): void {
    if (typeof text === 'string' && text) {
      this.deviceClipboard.setString(text);
    }
  }
}

export const clipboardWebViewProtocol = new ClipboardWebviewProtocol(isActionMessage);
