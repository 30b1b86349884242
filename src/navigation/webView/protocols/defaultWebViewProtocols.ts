import { clipboardWebViewProtocol } from './clipboardWebviewProtocol';
import { logScreenViewWebViewProtocol } from './logScreenViewWebViewProtocol';
import type { WebviewProtocol } from './webviewProtocol';

export const defaultWebViewProtocols: readonly WebviewProtocol[] = [
  logScreenViewWebViewProtocol,
  clipboardWebViewProtocol,
];
