import { links } from '../../platform/links';

/** The address that launched the app. One that can't be read counts as none. */
export async function getInitialLink(
  service: Pick<typeof links, 'getInitialAddress'> = links,
): Promise<string | undefined> {
  try {
    return (await service.getInitialAddress()) || undefined;
  } catch {
    return undefined;
  }
}
