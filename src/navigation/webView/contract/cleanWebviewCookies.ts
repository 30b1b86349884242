import { atomicAction } from '../../../core/di/atomicAction';
import { webViewCookies } from '../../../platform/webView/webViewCookies';

export const _cleanWebviewCookies = async function cleanWebviewCookies(
  cookies: { clearAll(): Promise<unknown> } = webViewCookies,
): Promise<void> {
  await cookies.clearAll();
};

/** What an earlier page left behind, an earlier login above all, must not reach the next one. */
export const cleanWebviewCookies = atomicAction(_cleanWebviewCookies);
