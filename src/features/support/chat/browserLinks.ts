import { linkOpener } from '../../../platform/linkOpener';

/** What the chat page adds to the links that belong outside the app. */
export const REDIRECT_TO_BROWSER = 'redirect-to-browser';

export const shouldRedirectToBrowser = (url: string, marker: string): boolean => url.includes(marker);

export function navigateToBrowserFromChat(
  url: string,
  marker: string,
  opener: Pick<typeof linkOpener, 'open'> = linkOpener,
): void {
  opener.open(url.replace(`&${marker}`, '')).catch(() => undefined);
}
