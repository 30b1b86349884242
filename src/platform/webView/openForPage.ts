import { linkOpener } from '../linkOpener';

const FOR_EVERY_PAGE = /^(?:mailto|tel):/i;

/** Opens what is no page. A foreign page may write and call; it may not start other apps, or this one's own links. */
export function openForPage(address: string, isTrusted: boolean): void {
  if (FOR_EVERY_PAGE.test(address) || isTrusted) {
    void linkOpener.open(address).catch(() => undefined);
  }
}
