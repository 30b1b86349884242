import { links } from '../../platform/links';

let earlyLink: string | undefined;
let endListening: (() => void) | undefined;

/** A newcomer answers questions before the home is there. Of the links that come meanwhile, the last one is kept. */
export function keepEarlyLinks(service: Pick<typeof links, 'subscribe'> = links): void {
  endListening = service.subscribe((link) => {
    earlyLink = link;
  });
}

/** The address that launched the app, or one that came soon after. One that can't be read counts as none. */
export async function getInitialLink(
  service: Pick<typeof links, 'getInitialAddress'> = links,
): Promise<string | undefined> {
  endListening?.();
  const link = earlyLink;
  earlyLink = undefined;
  try {
    return link || (await service.getInitialAddress()) || undefined;
  } catch {
    return undefined;
  }
}
