import { keyValueStorage } from '../../platform/keyValueStorage';
import { links } from '../../platform/links';

const FOLLOWED_KEY = 'initial-link-followed';

let earlyLink: string | undefined;
let endListening: (() => void) | undefined;
let isFollowed = false;

/** After a restart of the running app Android tells the address again that had launched it. */
export async function forgetInitialLinkAtRestart(): Promise<void> {
  if (isFollowed) {
    await keyValueStorage.setItem(FOLLOWED_KEY, 'true');
  }
}

async function wasFollowedBeforeRestart(): Promise<boolean> {
  const wasFollowed = (await keyValueStorage.getItem(FOLLOWED_KEY).catch(() => null)) !== null;
  if (wasFollowed) {
    await keyValueStorage.removeItem(FOLLOWED_KEY).catch(() => undefined);
  }
  return wasFollowed;
}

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
  isFollowed = true;
  const wasFollowed = await wasFollowedBeforeRestart();
  if (link || wasFollowed) {
    return link;
  }
  try {
    return (await service.getInitialAddress()) || undefined;
  } catch {
    return undefined;
  }
}
